using System;
using System.Collections;
using Client.Layouts.Screens.Common.CultureDisplayButton;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Tech.Localisation;

namespace Client.Screens.Common;

/// <summary>Shows the language of the interface, and asks its owner for another one when pressed.</summary>
/// <param name="scope">The owner.</param>
/// <param name="isWhite">Whether the button stands on a dark ground.</param>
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

    /// <summary>A routine that shows the present language.</summary>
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
