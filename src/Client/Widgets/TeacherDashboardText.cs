using System;
using System.Collections;
using System.Collections.Generic;
using Client.Fonts;
using Client.Localisation;
using Client.Localisation.FontMaterialLanguageMapping;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

/// <summary>A text with a named style, which is localised if it has a key.</summary>
/// <remarks>
/// A change of language changes the font, and also the text unless code has set it. <c>&lt;bu&gt;</c> and <c>&lt;/bu&gt;</c> enclose an item
/// with a bullet.
/// </remarks>
public sealed class TeacherDashboardText : UiText
{
    private const string ResourcesFolder = "Assets/Resources/";
    private const float SmallestAutoSize = 8;

    /// <summary>The key of the text; empty if code sets it.</summary>
    public string LocalisationKey = "";

    // These fields are set by templates.
    private string _tpStyleIdentifier = "";
    private Style _styleType = Style.GeneralHeading;
    private bool _styleColourEnabled = true;

    private TeacherPlatformStyle? _tpStyle;
    private TeacherPlatformStyle? _customStyle;
    private Material? _startingSharedMaterial;
    private Coroutine? _fontLoad;
    private string? _localisedText;
    private bool _hasLostBold;
    private bool _awaitsFirstFont;

    /// <summary>Not used at present.</summary>
    public string StyleIdentifier => _tpStyleIdentifier;

    /// <summary>The effective style: the custom style if there is one, otherwise the named style.</summary>
    public TeacherPlatformStyle? TeacherPlatformStyle => _customStyle ?? _tpStyle;

    /// <summary>Whether the text of the key is shown in capitals. Not used at present.</summary>
    public bool UseAllCaps { get; set; }

    /// <summary>Updates the localised texts of a hierarchy to the current language. Texts that code has set stay, and so do all fonts.</summary>
    public static void ReApplyLocalisation(SceneObject root) =>
        root.GetBelow<TeacherDashboardText>(inactiveToo: true).ForEach(static text => text.SetLocalisationText(false));

    public void SetStyle(string identifier, bool loadStyle = true) =>
        SetStyle(TeacherPlatformStyles.GetStyle(identifier), identifier, loadStyle);

    public void SetStyle(TeacherPlatformStyle style, string identifier, bool loadStyle = true)
    {
        if (style == _tpStyle)
            return;
        _tpStyle = style;
        _tpStyleIdentifier = identifier;
        if (loadStyle)
            LoadStyle();
    }

    public void SetCustomTeacherPlatformStyle(TeacherPlatformStyle style)
    {
        _customStyle = style;
        LoadStyle();
    }

    public void SetTextAndRelocaliseFont(string text)
    {
        Text = text;
        LoadStyle();
    }

    /// <summary>Colours every link in the text. Not used at present.</summary>
    public void HighlightLinks(string colour) => Text = Text
        .Replace("<link =", "<link=")
        .Replace("<link=", $"<color={colour}><link=")
        .Replace("</link>", "</link></color>");

    /// <summary>Applies the style, text and font for the current language.</summary>
    public void LoadStyle()
    {
        if (TeacherPlatformStyle is not { } style)
            return;
        style.LocaliseFontType(LocalisationManager.Language);
        SetLocalisationText(false);
        Text = WithBullets(Text);
        ApplyColour(style);
        ApplySizes(style);
        _awaitsFirstFont |= _fontLoad == null;
        _fontLoad?.Delete();
        _fontLoad = new Coroutine(() => SwapFont(style.Font));
    }

    /// <summary>Shows the text for <see cref="LocalisationKey"/>.</summary>
    /// <param name="overrideCaching">Whether it also replaces a text that code has set.</param>
    public void SetLocalisationText(bool overrideCaching)
    {
        var wasSetByCode = _localisedText != null && Text != _localisedText;
        if (LocalisationKey.Length == 0 || (wasSetByCode && !overrideCaching))
            return;
        // At start-up the language is set before its texts have loaded.
        if (LocalisationManager.AllValues.Count == 0)
            return;
        var text = LocalisationManager.GetLocalisation(LocalisationKey);
        _localisedText = WithBullets(UseAllCaps ? text.ToUpper() : text);
        Text = _localisedText;
    }

    /// <summary>Finds the style that the template names.</summary>
    public void CheckStyleLoaded()
    {
        if (TeacherPlatformStyle != null)
        {
            if (_tpStyleIdentifier.Length == 0)
                Log.Error($"TeacherDashboardText: style without identifier on: {SceneObject.GetHierarchyPath()} in scene:{Scenes.Active.Name}");
            return;
        }

        // Such a text keeps the look of its template, unless code sets a style.
        if (_tpStyleIdentifier.Length == 0 && _styleType == Style.Custom)
            return;
        if (_tpStyleIdentifier.Length == 0)
            _tpStyleIdentifier = _styleType.ToString();
        _tpStyle = TeacherPlatformStyles.GetStyle(_tpStyleIdentifier);
    }

    protected override void SwitchedOn()
    {
        _startingSharedMaterial ??= SharedFontMaterial;
        CheckStyleLoaded();
        // Applies the style now if the language is already known.
        LocalisationManager.LanguageSet += OnLanguageSet;
        LocalisationManager.LanguageChangedAndLoaded += LoadStyle;
    }

    protected override void SwitchedOff()
    {
        LocalisationManager.LanguageSet -= OnLanguageSet;
        LocalisationManager.LanguageChangedAndLoaded -= LoadStyle;
    }

    protected override void Removed() => _fontLoad?.Delete();

    /// <summary>Draws nothing until the first font has loaded, so that a new text is not seen to change its letters.</summary>
    protected override void Fill(List<UiVertex> triangles)
    {
        if (!_awaitsFirstFont)
            base.Fill(triangles);
    }

    private static string WithBullets(string text) => text
        .Replace("<bu>", "<sprite index=1><voffset=-0.3em><indent=4em>", StringComparison.OrdinalIgnoreCase)
        .Replace("</bu>", "</indent></voffset>\n", StringComparison.OrdinalIgnoreCase);

    private void OnLanguageSet(Language language) => LoadStyle();

    private void ApplyColour(TeacherPlatformStyle style)
    {
        if (!_styleColourEnabled)
            return;
        Color = Color.White;
        Tint.Color = TeacherPlatformColours.GetColor(style.Colour);
    }

    private void ApplySizes(TeacherPlatformStyle style)
    {
        if (AutoSize)
        {
            MinSize = SmallestAutoSize;
        }
        else
        {
            FontSize = style.TargetFontSize;
            MaxSize = style.TargetFontSize;
            MinSize = style.MinFontSize;
        }

        LineSpacing = style.LineSpacing;
        Kerning = false;
        ExtraPadding = true;
        var canBeBold = LocalisationManager.Language.GetFontStyle() == FontStyle.Bold;
        _hasLostBold |= Bold && !canBeBold;
        Bold = canBeBold && (Bold || _hasLostBold);
    }

    private IEnumerator SwapFont(FontType face)
    {
        var path = FontGenerationPathHelper.GetFontAssetPath(face)[ResourcesFolder.Length..];
        var material = FontLanguageMaterialMapping.GetMaterial(LocalisationManager.Language, _startingSharedMaterial);
        var font = Asset.LoadAsync<Font>(path);
        yield return new Barrier(material, font);
        if (!this.Exists())
            yield break;
        Font = font.Value;
        if (material != null)
            SharedFontMaterial = material.Value;
        _awaitsFirstFont = false;
        Redraw();
    }
}
