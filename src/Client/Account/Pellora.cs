using System;
using System.Collections;
using System.Threading.Tasks;
using Assets.Code.Client.Authentication;
using Client.Areas.Tutorials;
using Client.EntrySequence;
using Client.Localisation;
using Tech.Pellora;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Account;

/// <summary>The entry point to the current account: signs a user in or starts a guest session.</summary>
public static class Pellora
{
    /// <summary>A domain that never resolves, used when the deployment has no backend.</summary>
    private const string NoBackend = "backend.invalid";

    private static PelloraService? _instance;

    /// <summary>The current account's service in either edition; null before <see cref="Initialise"/>.</summary>
    public static PelloraService? BaseService => _instance;

    /// <summary>The World edition's service; null in the Teacher Platform.</summary>
    public static WorldService? WorldService => _instance as WorldService;

    /// <summary>The Teacher Platform's service; null in the World edition.</summary>
    public static ClassroomService? ClassroomService => _instance as ClassroomService;

    public static bool Initialized => _instance is { Initialized: true };

    /// <summary>Returns the address of one of this build's services, with a slash at the end, for requests without the user's tokens.</summary>
    public static Uri AddressOf(Endpoint endpoint)
    {
        var manifest = WrenfoldApp.BuildManifest;
        return Configuration.GetConfiguration(
            endpoint, manifest.ServerAddress!, manifest.InitialServerRegion, fromLauncher: false, fromChina: false).ServiceUrl;
    }

    /// <summary>Creates the edition's service. Follow it with <see cref="Connect"/> or <see cref="ContinueOffline"/>.</summary>
    public static async Task Initialise(Endpoint endpoint)
    {
        // The progress of a guest is kept only by their service.
        if (_instance is { IsOffline: true })
            return;
        var location = await UserRegion.GetLocation();
        var manifest = WrenfoldApp.BuildManifest;
        var configuration = Configuration.GetConfiguration(
            endpoint,
            string.IsNullOrEmpty(manifest.ServerAddress) ? NoBackend : manifest.ServerAddress,
            manifest.InitialServerRegion,
            fromLauncher: manifest.Platform is BuildPlatform.Windows or BuildPlatform.Windows64 or BuildPlatform.Mac,
            fromChina: location.CountryCode == "CN");
        var client = new SecuredHttpClient(configuration, new EngineClientAuthenticationStore());
        PelloraService service = endpoint == Endpoint.VelmontWorld ? new WorldService(client, location) : new ClassroomService(client, location);
        _instance?.Close();
        _instance = service;
    }

    /// <summary>A routine that signs in, reusing stored tokens if they are valid, and loads the account.</summary>
    /// <param name="doRefresh">Whether to renew the stored tokens first.</param>
    /// <param name="signInErrorCallback">Receives a message for the user if sign-in fails.</param>
    public static IEnumerator Connect(bool doRefresh, Action<string>? signInErrorCallback)
    {
        if (doRefresh)
            yield return _instance!.HttpClient.RefreshToken().AsFuture();
        yield return HandleSignin(signInErrorCallback);
    }

    /// <summary>A routine that starts a guest session.</summary>
    public static IEnumerator ContinueOffline()
    {
        yield return _instance!.InitialiseOffline();
    }

    private static IEnumerator HandleSignin(Action<string>? signInErrorCallback)
    {
        yield return _instance!.HttpClient.BeginSession().AsTransient();
        if (_instance.HttpClient.RequiresAuth)
        {
            signInErrorCallback?.Invoke(string.Format(Strings.SetupFlow.Auth.SignInError, WrenfoldApp.BuildManifest.ProductShortName));
            yield break;
        }

        // The sign-in can expire while the account loads, and another user may then sign in.
        var client = _instance.HttpClient;
        client.UserChanged -= RestartForNewUser;
        do
        {
            client.BindToUser();
            yield return _instance.InitialiseOnline();
        }
        while (client.HasChangedUser);
        // From now on the edition uses the loaded records, and only a restart replaces them.
        client.UserChanged += RestartForNewUser;
    }

    private static void RestartForNewUser()
    {
        MonkeyInstructions.Reset();
        new RestartApplication().Perform(logout: false);
    }
}
