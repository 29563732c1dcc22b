using System;
using System.Collections;
using Client.Layouts.Screens.Common.CultureDisplayButton;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Tech.Localisation;

namespace Client.Screens.Common;

/// <summary>A button that shows the current UI language. Its owner lets the user choose another one when it is clicked.</summary>
/// <param name="scope">The owner.</param>
/// <param name="isWhite">Whether text and icon are white, for a dark background.</param>
public sealed class CultureDisplayButton(Scope scope, bool isWhite) : Physical(scope)
{
    private CultureDisplayButtonLayout _layout = null!;

    public event Action? Click;

    public override object PrefabKey => Assets.Screens.Common.CultureDisplayButton;

    public bool Interactable
    {
        get => _layout.CultureDisplayButton.Interactable;
        set => _layout.CultureDisplayButton.Interactable = value;
    }

    public void SetCulture(Language language) => _layout.CurrentLanguage.Text = language.GetCultureName();

    /// <summary>A routine that shows the current language. Not used at present.</summary>
    public IEnumerator Refresh()
    {
        SetCulture(LocalisationManager.Language);
        yield break;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CultureDisplayButtonLayout(SceneObject);
        LocalisationManager.LanguageSet += SetCulture;
        Deleted += _ => LocalisationManager.LanguageSet -= SetCulture;
        _layout.CultureDisplayButton.Clicked += () => Click?.Invoke();

        var name = isWhite ? nameof(TeacherPlatformStyles.SFWhite22) : nameof(TeacherPlatformStyles.SFPurple22);
        var style = TeacherPlatformStyles.GetStyle(name);
        _layout.CurrentLanguage.SetStyle(style, name);
        _layout.LanguageIconStandard.Active = style.Colour == FontColour.White;
        _layout.LanguageIconPurple.Active = style.Colour != FontColour.White;
    }
}
