using System;
using System.IO;
using System.Linq;
using Newtonsoft.Json;

namespace Tech.General;

/// <summary>A deployment's external addresses and secrets, read from a file next to the program. Without that file the program stays offline.</summary>
/// <remarks><c>content/deployment.example.json</c> explains each field. A field that is not set disables its feature, unless there is a fallback.</remarks>
public sealed class DeploymentSettings
{
    /// <summary>The environment variable that names another settings file.</summary>
    public const string Variable = "WRENFOLD_DEPLOYMENT";

    private const string Https = "https://";

    private static DeploymentSettings? _current;

    /// <summary>The settings of this run, read on first use.</summary>
    public static DeploymentSettings Current => _current ??= ReadForThisRun();

    /// <summary>The domain of the backend, or "" if there is none. A domain on this machine may begin with "http://".</summary>
    public string Backend { get; private init; } = "";

    public string BackendRegion { get; private init; } = "";

    public string ClassroomSecret { get; private init; } = "";

    public string WorldSecret { get; private init; } = "";

    /// <summary>The public site. The browser is sent there after signing in, and teachers find resources and an inquiry form there.</summary>
    public Uri? Website { get; private init; }

    /// <summary>The site with the teachers' resources in Chinese; if unset, <see cref="Website"/> is used.</summary>
    public Uri? ChinaWebsite { get; private init; }

    /// <summary>The help pages for teachers.</summary>
    public Uri? HelpCentre { get; private init; }

    public Uri? ChinaHelpCentre { get; private init; }

    /// <summary>The page that a pupil's QR code links to.</summary>
    public Uri? ConnectPage { get; private init; }

    public Uri? ChinaConnectPage { get; private init; }

    /// <summary>The site that holds the workbooks of courses. Not used at present.</summary>
    public Uri? Workbooks { get; private init; }

    public Uri? Geolocation { get; private init; }

    /// <summary>Addresses that are requested to test the internet connection.</summary>
    public Uri[] Probes { get; private init; } = [];

    public Uri? ChinaAssets { get; private init; }

    public Uri? InternationalAssets { get; private init; }

    /// <summary>The folder with the expansion files of Android builds; ends in "/Android/obb/". Not used at present.</summary>
    public Uri? ExpansionFiles { get; private init; }

    /// <summary>The site that holds the page with all flashcards, for teachers and parents. Not used at present.</summary>
    public Uri? FlashcardPortal { get; private init; }

    /// <summary>The site from which people download newer versions. Not used at present.</summary>
    public Uri? Downloads { get; private init; }

    /// <summary>The World edition's id in the iOS app store, or "". Not used at present.</summary>
    public string WorldStoreId { get; private init; } = "";

    /// <summary>The Teacher Platform's id in the iOS app store, or "". Not used at present.</summary>
    public string ClassroomStoreId { get; private init; } = "";

    /// <summary>The folder with the published build manifests. Not used at present.</summary>
    public Uri? BuildManifests { get; private init; }

    /// <summary>The webhook that receives the developers' copies of error reports.</summary>
    public Uri? ChatWebhook { get; private init; }

    /// <summary>The storage for error reports and recordings; null if any of its fields is not set.</summary>
    public StorageSettings? Storage { get; private init; }

    /// <summary>Reads a file. A missing or invalid file gives settings without any address.</summary>
    internal static DeploymentSettings Read(string file)
    {
        if (!File.Exists(file))
            return new DeploymentSettings();
        try
        {
            return From(JsonConvert.DeserializeObject<Fields>(File.ReadAllText(file)) ?? throw new JsonReaderException("It is empty.", "", 1, 0, null));
        }
        catch (JsonException exception)
        {
            // Do not log the exception's message, because it may quote a secret.
            var line = (exception as JsonReaderException)?.LineNumber ?? (exception as JsonSerializationException)?.LineNumber;
            Log.Error($"{Path.GetFileName(file)} has an error in line {line}, so no address is used.");
            return new DeploymentSettings();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} cannot be read, so no address is used: {exception.Message}");
            return new DeploymentSettings();
        }
    }

    private static DeploymentSettings ReadForThisRun()
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { Length: > 0 } file)
            return Read(Path.Combine(AppContext.BaseDirectory, "deployment.json"));
        if (!File.Exists(file))
            Log.Error($"{Variable} names {file}, which does not exist, so no address is used.");
        return Read(file);
    }

    private static DeploymentSettings From(Fields fields) => new()
    {
        Backend = Domain(fields.Backend),
        BackendRegion = Region(fields.BackendRegion),
        ClassroomSecret = fields.ClassroomSecret ?? "",
        WorldSecret = fields.WorldSecret ?? "",
        Website = Page(fields.Website, nameof(Website)),
        ChinaWebsite = Page(fields.ChinaWebsite, nameof(ChinaWebsite)),
        HelpCentre = Page(fields.HelpCentre, nameof(HelpCentre)),
        ChinaHelpCentre = Page(fields.ChinaHelpCentre, nameof(ChinaHelpCentre)),
        ConnectPage = Page(fields.ConnectPage, nameof(ConnectPage)),
        ChinaConnectPage = Page(fields.ChinaConnectPage, nameof(ChinaConnectPage)),
        Workbooks = Page(fields.Workbooks, nameof(Workbooks)),
        Geolocation = Page(fields.Geolocation, nameof(Geolocation)),
        Probes = [.. (fields.Probes ?? []).Select(static probe => Page(probe, nameof(Probes))).OfType<Uri>()],
        ChinaAssets = Page(fields.ChinaAssets, nameof(ChinaAssets)),
        InternationalAssets = Page(fields.InternationalAssets, nameof(InternationalAssets)),
        ExpansionFiles = Page(fields.ExpansionFiles, nameof(ExpansionFiles)),
        FlashcardPortal = Page(fields.FlashcardPortal, nameof(FlashcardPortal)),
        Downloads = Page(fields.Downloads, nameof(Downloads)),
        WorldStoreId = StoreId(fields.WorldStoreId, nameof(WorldStoreId)),
        ClassroomStoreId = StoreId(fields.ClassroomStoreId, nameof(ClassroomStoreId)),
        BuildManifests = Page(fields.BuildManifests, nameof(BuildManifests)),
        ChatWebhook = Page(fields.ChatWebhook, nameof(ChatWebhook)),
        Storage = ReadStorage(fields.Storage ?? new StorageFields()),
    };

    private static StorageSettings? ReadStorage(StorageFields fields)
    {
        var endpoint = Page(fields.Endpoint, "Storage.Endpoint");
        return endpoint == null || string.IsNullOrEmpty(fields.Bucket) || string.IsNullOrEmpty(fields.KeyId) || string.IsNullOrEmpty(fields.Secret)
            ? null
            : new StorageSettings(endpoint, fields.Bucket, fields.KeyId, fields.Secret);
    }

    private static string Domain(string? text)
    {
        text = text?.Trim().TrimEnd('/') ?? "";
        if (text == "")
            return "";
        var url = text.Contains("://") ? text : Https + text;
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && IsAllowedBackend(address))
            return text.StartsWith(Https, StringComparison.OrdinalIgnoreCase) ? text[Https.Length..] : text;
        Log.Error("The backend's address in the deployment settings is not a domain that can be reached by https, so there is no backend.");
        return "";
    }

    /// <summary>Whether an address consists of a domain only, and either uses https or points to this machine.</summary>
    private static bool IsAllowedBackend(Uri address) =>
        address is { PathAndQuery: "/", UserInfo: "" } and ({ Scheme: "https" } or { Scheme: "http", IsLoopback: true });

    /// <summary>Checks a region, which becomes the first part of the backend's host name.</summary>
    private static string Region(string? text)
    {
        text = text?.Trim() ?? "";
        if (text == "" || Uri.CheckHostName(text + ".example") == UriHostNameType.Dns)
            return text;
        Log.Error($"The field {nameof(BackendRegion)} of the deployment settings is not part of a host name, and is ignored.");
        return "";
    }

    /// <summary>Checks a store id, which becomes part of an address and must be a number.</summary>
    private static string StoreId(string? text, string name)
    {
        text = text?.Trim() ?? "";
        if (text.All(char.IsAsciiDigit))
            return text;
        Log.Error($"The field {name} of the deployment settings is not a number, and is ignored.");
        return "";
    }

    private static Uri? Page(string? text, string name)
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        if (Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            return address;
        Log.Error($"The field {name} of the deployment settings is not a web address, and is ignored.");
        return null;
    }

    private sealed class Fields
    {
        public string? Backend { get; set; }

        public string? BackendRegion { get; set; }

        public string? ClassroomSecret { get; set; }

        public string? WorldSecret { get; set; }

        public string? Website { get; set; }

        public string? ChinaWebsite { get; set; }

        public string? HelpCentre { get; set; }

        public string? ChinaHelpCentre { get; set; }

        public string? ConnectPage { get; set; }

        public string? ChinaConnectPage { get; set; }

        public string? Workbooks { get; set; }

        public string? Geolocation { get; set; }

        public string?[]? Probes { get; set; }

        public string? ChinaAssets { get; set; }

        public string? InternationalAssets { get; set; }

        public string? ExpansionFiles { get; set; }

        public string? FlashcardPortal { get; set; }

        public string? Downloads { get; set; }

        public string? WorldStoreId { get; set; }

        public string? ClassroomStoreId { get; set; }

        public string? BuildManifests { get; set; }

        public string? ChatWebhook { get; set; }

        public StorageFields? Storage { get; set; }
    }

    private sealed class StorageFields
    {
        public string? Endpoint { get; set; }

        public string? Bucket { get; set; }

        public string? KeyId { get; set; }

        public string? Secret { get; set; }
    }
}
