using System.Collections;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;
using Client.Account;
using Client.Areas;
using Client.Assets.FMODBanks_;
using Client.Entities.ActivityLauncher;
using Client.FMOD;
using Client.GameData.Common;
using Client.Localisation;
using Client.Logging;
using Client.Screens.LoadingIcons;
using Client.Screens.LoadingScreen;
using Client.Screens.SetupFlow;
using Client.TeacherPlatform;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tech.Engine.DebugDrawing;
using Tech.Engine.S3;
using Tech.Engine.Utility;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using SoundKeys = Client.FMOD.Banks.Master_Bank;

namespace Client.EntrySequence;

/// <summary>Initialises the process-wide services, once and in a fixed order.</summary>
/// <remarks>A nested routine that throws is logged and abandoned, and the next one still runs. Any other error ends the set-up.</remarks>
public sealed class SetupApplicationSequence
{
    /// <summary>Steps all services.</summary>
    public static void StepTransients()
    {
        Transient.DeltaTimeMS = Clock.Delta * 1000;
        Transient.StepAll();
    }

    public static void StepGlidex() => Glidex.UpdateAll(fixedUpdate: false);

    /// <summary>Updates the tweens of rigid bodies. Call it once in each frame, because each call advances them by a whole frame.</summary>
    public static void FixedStepGlidex() => Glidex.UpdateAll(fixedUpdate: true);

    public static IEnumerator StartSound() => FMODController.InitialiseAndLoad(
        Desktop.MasterBankStrings, SoundKeys.sfx.Utility.sfxMute, SoundKeys.sfx.Utility.bgmMute, SoundKeys.sfx.Utility.MuteAll,
        SoundKeys.vo.voProgrammerSound, WrenfoldApp.BuildManifest.FMODLiveUpdateEnabled);

    /// <summary>Hooks the program into the engine's frame loop. Each frame checks the screen size, then steps the services, then the tweens.</summary>
    public static void HookIntoFrames()
    {
        EngineMessagesProxy.Initialise();
        ScreenSizeChangeChecker.Initialize();
        ScreenSizeChangeChecker.Instance!.OnScreenSizeChanged += GameCanvas.EnforceAspectRatio;
        EngineMessagesProxy.Instance.OnUpdate += StepTransients;
        EngineMessagesProxy.Instance.OnUpdate += StepGlidex;
        EngineMessagesProxy.Instance.OnLateUpdate += FixedStepGlidex;
    }

    public IEnumerator Perform()
    {
        StartServices();
        yield return ShaderManager.Load();

        GameCanvas.Initialize(WrenfoldApp.Product.IsFullScreen);
        yield return LocalisationManager.EngineLoad();

        var loading = LoadingScreen.Overlay(!SetupFlow.FirstTimeSetupCompleted);
        yield return loading;
        var bundles = WrenfoldApp.BuildManifest.UseAssetBundles ? new AssetBundleDownloadSequence(WrenfoldApp.BuildManifest.AssetBundleServer) : null;
        if (bundles != null)
            yield return bundles.InitialiseAndStartDownload();
        yield return CurriculumAssetMap.Initialize();
        yield return StartSound();
        yield return LoadingIcons.Instance.Load();

        ActivityConfigurations.Initialise();
        yield return OutfitData.Initialize();

        StaticAreaData.Initialize();
        ScreenManager.Initialize();
        if (bundles != null)
            yield return bundles.DownloadBundles(text => loading.Value.BottomText = text);
        loading.Value.BottomText = "";
    }

    /// <summary>Sends the program's errors to the console and the session's log. A further call has no effect.</summary>
    internal static void ForwardErrors()
    {
        Log.OnErrorMessage -= EngineLog.Error;
        Log.OnErrorMessage += EngineLog.Error;
    }

    private static void StartServices()
    {
        // Building the sound table takes as long as creating the loading screen, so do both in parallel.
        _ = Task.Run(static () => RuntimeHelpers.RunClassConstructor(typeof(FMODSoundBanks).TypeHandle));
        HookIntoFrames();
        EngineMessagesProxy.Instance.ApplicationQuitting += static () => Pellora.BaseService?.Flush();
        var platform = WrenfoldApp.Platform.Factory;
        platform.GetProductNameAssigner().Assign(WrenfoldApp.Product.ProductName);
        AssetBundleManager.SetAssetBundleVersions([.. WrenfoldApp.BuildManifest.AssetBundleVersions]);
        AssetBundleManager.CustomAssetBundleAssets = WrenfoldApp.BuildManifest.CustomAssetBundleAssets;
        InitializeLogging();
        BugReporter.InitializeBugLogger();
        platform.GetResolutionSetter().SetResolution();
        VelmontInput.Initialize();
        Application.RunInBackground = true;
        // Its constructor subscribes to the system's warnings, for as long as the program runs.
        _ = platform.GetMemoryWarner();
        platform.GetAudioRouter().Route();
        platform.GetCommandLineArgProcessor().Process(out var desiredLanguage);
        S3Uploader.Initialize();
        BugReporter.FindAndReportPreviousCrashes();
        GlobalScope.Initialise();
        FMODIndependentScope.Initialise();
        CultureInfoCrashPreventer.PreventCultureCrashes();
        InitializeDebugMenu();
        LocalisationManager.DetermineLanguage(desiredLanguage);
        LocalisationManager.SetTeachingCulture(
            LocalisationManager.DetermineTeachingCulture(), refresh: false, setByUser: false, setDevicePrefs: false);
        AssetMappings.Initialize();
    }

    private static void InitializeLogging()
    {
        Log.OnInfoMessage += EngineLog.Info;
        ForwardErrors();
        if (!WrenfoldApp.Configuration.EnableDebugLogging)
            return;
        Log.OnDebugMessage += EngineLog.Info;
        Log.OnWarningMessage += EngineLog.Warning;
    }

    private static void InitializeDebugMenu()
    {
        var debug = new SceneObject("_DebugObject");
        if (WrenfoldApp.Configuration.ShowDebugMenu)
        {
            debug.Add<DebugMenuController>();
            DebugDraw.Initialise();
        }

        if (WrenfoldApp.Configuration.ShowFPS)
            debug.Add<DebugFPSCounter>();
    }
}
