using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.IO;
using Client.Account;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;

namespace Client.Screens.LearningJourney;

/// <summary>The activities of the child's learning journey and which of them are done. They are stored in a local file.</summary>
public sealed class LearningJourneyProgressionSave
{
    public const string FileName = "learningJourneyData.json";
    public const int CurrentLatestSaveVersion = 2;

    [AllowNull]
    public static LearningJourneyProgressionSave Instance
    {
        get => field ??= Load();
        set;
    }

    public static string PathToFile => Path.Combine(Application.PersistentFolder, FileName);

    /// <summary>Whether all activities are done and the journey is still the one of the account. The value in the file is never read.</summary>
    public bool Completed =>
        Pellora.WorldService?.Account?.LearningJourney?.CreatedAt <= DateTime
            && IsVersionValid
            && GeneratedActivities.TrueForAll(static activity => activity.IsComplete);

    [JsonProperty(Order = 1)]
    public string? UserName { get; set; }

    [JsonProperty(Order = 2)]
    public int SaveVersion { get; set; } = CurrentLatestSaveVersion;

    /// <summary>The time at which the journey was assigned.</summary>
    [JsonProperty(Order = 3)]
    public DateTime? DateTime { get; set; }

    [JsonProperty(Order = 4, NullValueHandling = NullValueHandling.Ignore)]
    public List<LearningJourneyActivity> GeneratedActivities { get; set; } = [];

    [JsonIgnore]
    public bool IsCorrectUser => UserName == Pellora.WorldService?.Account?.UserName;

    [JsonIgnore]
    public bool IsVersionValid => SaveVersion == CurrentLatestSaveVersion;

    /// <summary>The files in which the current account's journey may be. The first one may belong to another child of this computer.</summary>
    private static string[] PossibleFiles => [PathToFile, OwnFileOf(Pellora.WorldService?.Account?.UserName)];

    /// <summary>Discards the loaded data, so that the file is read again for the current account.</summary>
    public static void Initialize() => Instance = null;

    /// <summary>Reads the account's file. The result is empty if the file is missing, unreadable or of another version.</summary>
    public static LearningJourneyProgressionSave Load()
    {
        foreach (var file in PossibleFiles)
        {
            if (Read(file) is { IsCorrectUser: true, IsVersionValid: true } save)
                return save;
        }

        return new LearningJourneyProgressionSave();
    }

    /// <summary>Deletes the current account's journey, and files that nobody can read. Returns whether there was any.</summary>
    public static bool DeleteSave()
    {
        var files = Array.FindAll(PossibleFiles, static file => File.Exists(file) && Read(file) is not { IsCorrectUser: false });
        Array.ForEach(files, File.Delete);
        return files.Length > 0;
    }

    /// <summary>Writes the journey of a child. That of another child of this computer is first moved to a file of its own.</summary>
    public void Save(string? userName, DateTime? dateTime)
    {
        UserName = userName;
        DateTime = dateTime;
        try
        {
            if (Read(PathToFile) is { IsCorrectUser: false } other)
                File.Move(PathToFile, OwnFileOf(other.UserName), overwrite: true);
            // Written under another name first, so that an incomplete file never replaces a complete one. No child's own file has this name.
            var temporaryFile = Path.ChangeExtension(PathToFile, ".new");
            File.WriteAllText(temporaryFile, JsonConvert.SerializeObject(this, Formatting.Indented));
            File.Move(temporaryFile, PathToFile, overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The learning journey can't be saved: {fault.Message}");
        }
    }

    /// <summary>Returns the file that keeps a child's journey while another child of this computer uses <see cref="PathToFile"/>.</summary>
    private static string OwnFileOf(string? userName) => $"{PathToFile}.{Uri.EscapeDataString(userName ?? "")}";

    private static LearningJourneyProgressionSave? Read(string file)
    {
        try
        {
            if (!File.Exists(file))
                return null;
            var save = JsonConvert.DeserializeObject<LearningJourneyProgressionSave>(File.ReadAllText(file));
            save?.GeneratedActivities.RemoveAll(static activity => activity == null);
            return save;
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"A saved learning journey can't be read: {fault.Message}");
            return null;
        }
    }
}
