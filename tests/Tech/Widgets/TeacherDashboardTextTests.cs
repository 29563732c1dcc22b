/*
 * Checks how a TeacherDashboardText widget takes its text, colour, size and font from a named
 * style and the current language. The constructor loads the fonts, registers a table path per
 * language and loads a one-row table before it creates the widget, so the tests start from the
 * same "Greeting". They then change the language through ChangeLanguage, or set the widget's
 * properties, and read the result after some frames.
 */
using System;
using System.Linq;
using Client;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class TeacherDashboardTextTests : WidgetTest
{
    private readonly TeacherDashboardText _text;

    public TeacherDashboardTextTests()
    {
        ProjectFonts.Load();
        // Maps the asset key of each language to a list with one path. This has to be stored
        // before AssetMappings.Initialize is called. ChangeLanguage puts its tables under the same
        // paths, without the extension.
        ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappingsen-UK", ObjectSerialize.Serialize(Enum.GetValues<Language>()
            .ToDictionary(static language => (object)LocalisationManager.GetAssetKey(language), static language => new[] { $"Localisation/{language}.csv" }))!);
        AssetMappings.Initialize();
        LocalisationManager.Load("Greeting,<b>Hello</b> you");
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        _text = CreateWidget("""
            { "name": "Text", "components": [
                { "type": "TeacherDashboardText", "localisationKey": "Greeting", "styleType": "Heading1", "bold": true } ] }
            """).Get<TeacherDashboardText>()!;
        Frames(2);
    }

    private string FontName => _text.Font?.Name ?? "";

    [Fact]
    public void TeacherDashboardTextTakesColourSizeAndFontFromItsStyle()
    {
        Assert.Equal("Heading1", _text.StyleIdentifier);
        Assert.Equal(26, _text.FontSize);
        Assert.Equal(TeacherPlatformColours.Text.RDOffBlack, _text.Tint.Color);
        Assert.Equal("RobotoMedium SDF", FontName);
        // The custom style replaces the size of 26 and the font that came from Heading1.
        _text.SetCustomTeacherPlatformStyle(new TeacherPlatformStyle(FontColour.White, 50, FontType.RubikBold));
        Frames(2);
        Assert.Equal("RubikBold SDF", FontName);
        Assert.Equal(50, _text.FontSize);
    }

    [Fact]
    public void TeacherDashboardTextFollowsTheLanguageUnlessCodeHasSetIt()
    {
        Assert.Equal("<b>Hello</b> you", _text.Text);
        ChangeLanguage(Language.Thai, "Greeting,สวัสดี");
        Assert.Equal("สวัสดี", _text.Text);
        Assert.Equal("NotoSansThaiRegular SDF", FontName);
        // Text set by code survives the change of language, but the font still follows it, here
        // from Thai back to RobotoMedium. SetLocalisationText then returns to the table's text.
        _text.SetTextAndRelocaliseFont("Ann");
        ChangeLanguage(Language.English, "Greeting,Hello");
        Assert.Equal("Ann", _text.Text);
        Assert.Equal("RobotoMedium SDF", FontName);
        _text.SetLocalisationText(true);
        Assert.Equal("Hello", _text.Text);
    }

    [Fact]
    public void TeacherDashboardTextIsNotBoldInThai()
    {
        // The template asks for bold. Thai suppresses it without losing the request, so English
        // shows it again.
        ChangeLanguage(Language.Thai, "Greeting,สวัสดี");
        Assert.False(_text.Bold);
        ChangeLanguage(Language.English, "Greeting,Hello");
        Assert.True(_text.Bold);
    }

    [Fact]
    public void HiddenTeacherDashboardTextFollowsTheLanguageWhenItIsShownAgain()
    {
        _text.SceneObject.Active = false;
        ChangeLanguage(Language.Korean, "Greeting,안녕");
        Assert.Equal("<b>Hello</b> you", _text.Text);
        _text.SceneObject.Active = true;
        Frames(2);
        Assert.Equal("안녕", _text.Text);
        Assert.Equal("NotoSansKRMedium SDF", FontName);
    }

    [Fact]
    public void TeacherDashboardTextCombinesBulletsAndCapitals()
    {
        _text.UseAllCaps = true;
        LocalisationManager.Load("Greeting,<bu>apples</bu>pears");
        _text.SetLocalisationText(true);
        Assert.Equal("\uFFFCAPPLES\nPEARS", string.Concat(_text.Characters.Select(static character => character.Character)));
    }

    [Fact]
    public void TeacherDashboardTextColoursItsLinks()
    {
        // The tag is written with a space before the equals sign, which the result no longer has.
        _text.Text = "see <link =\"a\">this</link>";
        _text.HighlightLinks("#FF0000");
        Assert.Equal("see <color=#FF0000><link=\"a\">this</link></color>", _text.Text);
    }

    private void ChangeLanguage(Language language, string table)
    {
        // The table must be in place before the coroutine loads it. The load is spread over
        // frames, so eight of them run before the caller looks at the widget.
        ContentPack.Put<TextAsset>("Localisation/" + language, table);
        new Coroutine(() => LocalisationManager.SetLanguageAndLoad(language, setByUser: false));
        Frames(8);
    }
}
