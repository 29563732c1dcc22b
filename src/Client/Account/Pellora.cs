using System;
using System.Collections;
using System.Threading.Tasks;
using Assets.Code.Client.Authentication;
using Client.Localisation;
using Tech.General;
using Tech.Pellora;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Account;

/// <summary>Leads to the account in use, and signs in or begins as a guest.</summary>
public static class Pellora
{
    /// <summary>A domain that never leads anywhere: without a backend there is nobody to ask.</summary>
    private const string NoBackend = "backend.invalid";

    private static PelloraService? _instance;

    /// <summary>The account in use, whatever its kind; null before <see cref="Initialise"/>.</summary>
    public static PelloraService? BaseService => _instance;

    /// <summary>Null unless this is the World edition.</summary>
    public static WorldService? WorldService => _instance as WorldService;

    /// <summary>Null unless this is the Teacher Platform.</summary>
    public static ClassroomService? ClassroomService => _instance as ClassroomService;

    public static bool Initialized => _instance is { Initialized: true };

    /// <summary>Makes the service for the edition. It still has to be connected or continued offline.</summary>
    public static async Task Initialise(Endpoint endpoint)
    {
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
        if (_instance != null)
        {
            service.TakeOver(_instance);
            _instance.Close();
        }

        _instance = service;
    }

    /// <summary>A routine that signs in, with what is stored if that still holds, and loads the account.</summary>
    /// <param name="doRefresh">Whether to renew the stored tokens first.</param>
    /// <param name="signInErrorCallback">Gets a text for the user if nobody is signed in afterwards.</param>
    public static IEnumerator Connect(bool doRefresh, Action<string>? signInErrorCallback)
    {
        if (doRefresh)
            yield return _instance!.HttpClient.RefreshToken().AsFuture();
        yield return HandleSignin(signInErrorCallback);
    }

    /// <summary>A routine that begins as a guest.</summary>
    public static IEnumerator ContinueOffline()
    {
        yield return _instance!.InitialiseOffline();
    }

    static Pellora() => StaticState.Register(ResetStatics);

    internal static void ResetStatics()
    {
        _instance?.Close();
        _instance = null;
    }

    private static IEnumerator HandleSignin(Action<string>? signInErrorCallback)
    {
        yield return _instance!.HttpClient.BeginSession().AsTransient();
        if (!_instance.HttpClient.RequiresAuth)
            yield return _instance.InitialiseOnline();
        else
            signInErrorCallback?.Invoke(string.Format(Strings.SetupFlow.Auth.SignInError, WrenfoldApp.BuildManifest.ProductShortName));
    }
}
