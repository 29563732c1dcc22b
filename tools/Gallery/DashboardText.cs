/*
 * Sets up localisation from two small tables held in the code, builds a card of styled texts, and
 * starts an endless coroutine that switches the language. The order in Build matters: the tables
 * and their asset mapping are put into the content pack before AssetMappings initialises, and
 * English is loaded before the first text is made. The texts carry only keys, so the switch never
 * touches them directly.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.EntrySequence;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.Localisation;

namespace Gallery;

/// <summary>Texts in some of the named styles, which turn from English to Thai and back every two seconds. The name at the top stays as it is.</summary>
public sealed class DashboardText : GalleryScene
{
    private const int PauseMilliseconds = 2000;

    /// <summary>
    /// The first column holds the keys that Build passes to Add. Both languages need the same keys,
    /// or a text has nothing to show after a switch.
    /// </summary>
    private static readonly Dictionary<Language, string> Tables = new()
    {
        [Language.English] = """
            Title,My lessons
            Greeting,"Hello! Today we learn the names of animals."
            Steps,"<bu>Listen to the word</bu><bu>Say it aloud</bu><bu>Tap the picture</bu>"
            Hint,Choose a picture
            Go,Continue
            """,
        [Language.Thai] = """
            Title,บทเรียนของฉัน
            Greeting,"สวัสดี! วันนี้เรามาเรียนรู้ชื่อสัตว์กัน"
            Steps,"<bu>ฟังคำศัพท์</bu><bu>พูดออกเสียง</bu><bu>แตะที่รูปภาพ</bu>"
            Hint,เลือกรูปภาพ
            Go,ต่อไป
            """,
    };

    private InterfaceStage _stage = null!;

    /// <summary>A time at which the texts are in Thai. After 1 and 5 seconds they are in English.</summary>
    public override float ShotAfter => 3;

    public override void Build()
    {
        foreach (var (language, table) in Tables)
            ContentPack.Put<TextAsset>($"Localisation/{language}", table);
        // Maps the asset key of each language to a list with its one table. The names here end in
        // .csv, while the tables were put in without an extension.
        ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappingsen-UK", ObjectSerialize.Serialize(Tables.Keys.ToDictionary(
            static language => (object)LocalisationManager.GetAssetKey(language), static language => new[] { $"Localisation/{language}.csv" }))!);
        AssetMappings.Initialize();
        // Loads the English table directly, so Build need not wait for a coroutine before it
        // creates texts.
        LocalisationManager.Load(Tables[Language.English]);
        LocalisationManager.SetLanguage(Language.English, setByUser: false);

        _stage = new InterfaceStage("#BFE6FA");
        SetupApplicationSequence.HookIntoFrames();
        var card = _stage.AddImage("Card", 0, -20, 860, 600, ContentPack.Load<Sprite>("Looks/Card"));
        card.Kind = UiImageKind.Sliced;
        // Add has already applied the style, so bold here, and the alignments below, come on top
        // of it.
        Add("Title", Style.SettingsPageHeading0, 200, 44).Bold = true;
        Add("Greeting", Style.SettingsBody, 145, 30);
        Add("Steps", Style.SettingsBody, 75, 30);
        Add("Hint", Style.SettingsSelectedLanguage, -105, 30);
        var button = _stage.AddImage("Button", 0, -205, 300, 96, ContentPack.Load<Sprite>("Looks/Button"));
        button.Kind = UiImageKind.Sliced;
        button.Color = Color.FromHex("#55C267");
        Add("Go", Style.ReadyButton, -201, 32).Alignment = UiAlignment.MiddleCentre;
        var name = Add("", Style.WelcomePageHeading1, 330, 50);
        name.Alignment = UiAlignment.MiddleCentre;
        // The name is given as literal text and has no entry in the tables, so a language switch
        // finds no translation for it.
        name.SetTextAndRelocaliseFont("Ann Baker");
        _ = new Coroutine(Switch);
    }

    private static IEnumerator Switch()
    {
        // Has no exit of its own and runs as long as the coroutine lives.
        while (true)
        {
            yield return PauseMilliseconds;
            // Waits for the load to finish before the next pause begins, so a full turn takes four
            // seconds plus two loads.
            yield return LocalisationManager.SetLanguageAndLoad(
                LocalisationManager.Language == Language.English ? Language.Thai : Language.English, setByUser: false);
        }
    }

    /// <summary>
    /// Creates a text 700 wide, centred at x = 0, and returns it for further changes. The style is
    /// passed by its enum name.
    /// </summary>
    private TeacherDashboardText Add(string key, Style style, float y, float height)
    {
        var text = _stage.Add<TeacherDashboardText>("Text " + key, 0, y, 700, height);
        text.LocalisationKey = key;
        text.SetStyle(style.ToString());
        text.TakesPointer = false;
        return text;
    }
}
