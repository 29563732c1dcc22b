using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Assets.FMODBanks_;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;
using Utility = Client.FMOD.Banks.Master_Bank.sfx.Utility;

namespace Gallery;

/// <summary>
/// The pictures of a level without their words: can a stranger name them? A tap speaks the word, the button below changes between the cultures.
/// The name of a level on the command line begins there, "-captions" shows the words from the start.
/// </summary>
public sealed class Words : ProgramScene
{
    private const int Columns = 7;

    private readonly List<UiText> _captions = [];
    private bool _showsCaptions;
    private Page? _page;
    private UiText _culture = null!;
    private string _level = "";

    public override float ShotAfter => 4;

    protected override void Fill()
    {
        _showsCaptions = Application.CommandLine.Contains("-captions");
        Stage.AddImage("Back", 0, 0, 1600, 800, null).Color = Color.FromHex("#DDF1FB");
        _culture = Button(-150, -345, 260, "One moment...", "#FFC94D", SwitchCulture);
        Button(150, -345, 260, "Words", "#FFC94D", SwitchCaptions);
        _ = new Coroutine(Load);
    }

    private UiText Button(float x, float y, float width, string text, string color, System.Action clicked)
    {
        var plate = Stage.AddImage(text, x, y, width, 66, InterfaceStage.Plate(color, 20));
        plate.Kind = UiImageKind.Sliced;
        plate.SceneObject.Add<UiButton>().Clicked += clicked;
        return Stage.AddText(text, 0, 4, width, 60, 26, plate.Transform);
    }

    private IEnumerator Load()
    {
        AssetMappings.Initialize();
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        yield return CurriculumAssetMap.Initialize();
        yield return CollectionManager.Initialize(
            Collection.Words | Collection.Phonics | Collection.Graphemes | Collection.Phonemes | Collection.ProgressionLevels, null);
        yield return FMODController.InitialiseAndLoad(
            Desktop.MasterBankStrings, Utility.sfxMute, Utility.bgmMute, Utility.MuteAll, Client.FMOD.Banks.Master_Bank.vo.voProgrammerSound);
        CollectionManager.OnTeachingCultureContentLoaded += () => Show(_level);
        var levels = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().Select(static level => level.Name!).ToArray();
        foreach (var (place, level) in levels.Index())
            Button(-500 + place * 111, 345, 100, level.Length > 5 ? level[..5] : level, "#8FD15F", () => Show(level));
        Show(Application.CommandLine.FirstOrDefault(levels.Contains) ?? levels[0]);
    }

    private void Show(string level)
    {
        _level = level;
        _page?.Delete();
        _page = new Page();
        _captions.Clear();
        _culture.Text = LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? "British" : "American";
        var words = CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>().First(known => known.Name == level).AllCurriculumWords;
        foreach (var (place, word) in words.Index())
            AddWord(word!, _page, -480 + place % Columns * 160, 215 - place / Columns * 165);
    }

    private void AddWord(CurriculumWord word, Page page, float x, float y)
    {
        var card = Stage.AddImage(word.Name!, x, y, 148, 155, InterfaceStage.Plate("#FFFFFF", 20));
        card.Kind = UiImageKind.Sliced;
        page.AddSceneObject(card.SceneObject);
        var caption = Stage.AddText(word.Text!, 0, -54, 146, 34, 22, card.Transform);
        caption.Enabled = _showsCaptions;
        _captions.Add(caption);
        CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, page).Arrived += assets =>
        {
            Stage.Add<UiPicture>("Picture", 0, 14, 104, 104, card.Transform).Texture = assets.Value.Texture;
            card.SceneObject.Add<UiButton>().Clicked += () => FMODEvent.PlayOneShotWithAudioClip(page, assets.Value.AudioClip!);
        };
    }

    private void SwitchCaptions()
    {
        _showsCaptions = !_showsCaptions;
        foreach (var caption in _captions)
            caption.Enabled = _showsCaptions;
    }

    private static void SwitchCulture() => LocalisationManager.SetTeachingCulture(
        LocalisationManager.TeachingCulture == TeachingCulture.EnglishUk ? TeachingCulture.EnglishUs : TeachingCulture.EnglishUk,
        refresh: true, setByUser: false, setDevicePrefs: false);

    /// <summary>Owns the pictures of one level.</summary>
    private sealed class Page() : Scope(keepScreenActive: false)
    {
        protected override void CreatePhysicals()
        {
        }
    }
}
