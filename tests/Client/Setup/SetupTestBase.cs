/*
 * Sets up the application's static state for each test, as xUnit creates a new instance of the
 * class every time. The constructor goes from the manifest and configurations to the content, then
 * the language and texts, and last the loading icons. PutContent fills ContentPack from the
 * project's source files under the names by which the screens load them. Tests then find parts
 * with Visible, wait for them with IsReady and press them with Click.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Screens.LoadingIcons;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Localisation;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;
using Keys = Client.Assets.Screens;

namespace Tests.Setup;

/// <summary>Base of tests of the setup screens. They use the project's own templates and English texts, but no built content.</summary>
public abstract class SetupTestBase : HostTestBase
{
    private static readonly string Content = ProjectFolder.PathOf("content");

    protected SetupTestBase()
    {
        // Must come first, as the product configuration is created from it. It has no server
        // address; a test that needs one sets it itself.
        WrenfoldApp.BuildManifest = new BuildManifest { Product = BuildProduct.WrenfoldWorld, Platform = BuildPlatform.Windows };
        WrenfoldApp.Platform = PlatformConfigurationFactory.Create(BuildPlatform.Windows);
        WrenfoldApp.Product = ProductConfigurationFactory.Create(WrenfoldApp.BuildManifest);
        WrenfoldApp.Configuration = BuildConfigurationFactory.Create(BuildConfiguration.Release);
        GlobalScope.Initialise();
        // The content has to be in place before the loading icons are loaded below.
        PutContent();
        SmallCatalogue.Install();
        // The first panel offers the system's language, so selecting it here saves loading another.
        LocalisationManager.DetermineLanguage((int)LocalisationManager.GetSystemLanguage());
        // The flags keep this from counting as a user's choice or a device preference, so tests
        // can still start with those settings unknown.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        // Builds one line per text, the key followed by the quoted English text. A line break
        // inside a text is written as a backslash and an n, so that an entry cannot spill over
        // into the next line.
        LocalisationManager.Load(string.Join('\n', JObject.Parse(File.ReadAllText(Path.Combine(Content, "tables/texts.json")))["texts"]!
            .Select(static text => $"{text["key"]},\"{text["en"]}\"".Replace("\n", "\\n"))));
        // Starts the load; the frames after it give it time to finish before the test begins.
        _ = new Tech.Flow.Coroutine(LoadingIcons.Instance.Load);
        Frames(10);
    }

    /// <summary>Finds a visible component on the canvas by the name of its object.</summary>
    protected static T? Visible<T>(string name) where T : Component =>
        GameCanvas.Canvas.SceneObject.GetBelow<T>().LastOrDefault(part => part.SceneObject.Name == name && part.SceneObject.ActiveInScene);

    /// <summary>Whether a button is visible and enabled.</summary>
    protected static bool IsReady(string button) => Visible<UiButton>(button) is { Interactable: true };

    /// <summary>Clicks a button, and fails if it is hidden or disabled.</summary>
    protected void Click(string name)
    {
        var button = Visible<UiButton>(name);
        Assert.True(button is { Interactable: true }, $"There is no {name} to press.");
        // Calls the handlers directly, without pointer input, so a click also works on a button
        // that something else covers.
        button!.RunHandlers();
        // Enough for direct results of the click; for longer changes the tests wait with
        // UntilInRealTime.
        Frames(3);
    }

    private static void PutContent()
    {
        // Maps each enum key to the paths of its asset. These paths keep the file ending, while
        // the names given to ContentPack have none.
        var mappings = new Dictionary<object, string[]>();
        Map<Keys.SetupFlow>("Screens/SetupFlow", ".prefab");
        Map<Keys.SetupFlow_.RegionCSVs>("Screens/SetupFlow/RegionCSVs", ".csv");
        Map<Keys.Common_.GridSelector>("Screens/Common/GridSelector", ".prefab");
        Map<Keys.Common_.ConnectionIndicator>("Screens/Common/ConnectionIndicator", ".prefab");
        Map<Keys.Popups>("Screens/Popups", ".prefab");
        Map<Keys.Popups_.CultureSelector>("Screens/Popups/CultureSelector", ".prefab");
        Map<Keys.LoadingScreen>("Screens/LoadingScreen", ".prefab");
        Map<Client.Assets.Activities.Common.UITutorial>("Activities/Common/UITutorial", ".prefab");
        Map<Keys.TeacherPlatform.Common_.Prefabs>("Screens/TeacherPlatform/Common/Prefabs", ".prefab");
        // Must follow the Map of Keys.SetupFlow, which gives this key a .prefab path like its
        // neighbours; this replaces it with the .asset path.
        mappings[Keys.SetupFlow.SetupFlowSettings] = ["Screens/SetupFlow/SetupFlowSettings.asset"];
        // Both cultures get the same mappings, since tests switch between them.
        foreach (var culture in new[] { "en-UK", "en-US" })
            ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappings" + culture, ObjectSerialize.Serialize(mappings)!);
        AssetMappings.TeachingCultureString = "en-UK";
        // Comes after the mappings and the culture string have been set, as it is to work with
        // them.
        AssetMappings.Initialize();

        var assets = Path.Combine(Content, "assets");
        foreach (var file in Directory.EnumerateFiles(assets, "*.template.json", SearchOption.AllDirectories))
            ContentPack.Put<ObjectTemplate>(PathOf(file), File.ReadAllText(file));
        ContentPack.Put<Client.Screens.SetupFlow.SetupFlowSettings>(
            "Screens/SetupFlow/SetupFlowSettings", File.ReadAllText(Path.Combine(assets, "Screens/SetupFlow/SetupFlowSettings.asset.json")));
        // All languages read the same table, whatever this machine speaks.
        var regions = File.ReadAllText(Path.Combine(assets, "Screens/SetupFlow/RegionCSVs/EnglishRegions.csv"));
        foreach (var table in Enum.GetNames<Keys.SetupFlow_.RegionCSVs>())
            ContentPack.Put<TextAsset>("Screens/SetupFlow/RegionCSVs/" + table, regions);

        // Adds a path for each member of the enum: a key A in "Screens/Popups" with ".prefab"
        // becomes "Screens/Popups/A.prefab".
        void Map<T>(string folder, string ending) where T : struct, Enum
        {
            foreach (var key in Enum.GetValues<T>())
                mappings[key] = [$"{folder}/{key}{ending}"];
        }

        // Makes the name relative to the assets folder, cuts the ending and uses forward slashes
        // on Windows too.
        string PathOf(string file) => Path.GetRelativePath(assets, file)[..^".template.json".Length].Replace('\\', '/');
    }
}
