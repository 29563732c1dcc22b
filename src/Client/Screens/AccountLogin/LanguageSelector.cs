using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Screens.LoginScreen2018.LanguageSelector;
using Client.Localisation;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;

namespace Client.Screens.AccountLogin;

/// <summary>A drop-down list of languages. While it is closed, it shows the current language. Not used at present.</summary>
public sealed class LanguageSelector(Scope scope) : Physical(scope)
{
    /// <summary>The time that the list takes to open or close, in seconds.</summary>
    public const float AnimationDuration = 0.25f;

    /// <summary>The distance from one button to the next, relative to a button's height.</summary>
    private const float ButtonSpacing = 1.25f;

    private LanguageSelectorLayout _layout = null!;
    private OrderedDictionary<Language, TeacherDashboardButton> _buttons = [];
    private bool _isExpanded;

    public event Action<Language>? LanguageSelected;

    public override object PrefabKey => Assets.Screens.LoginScreen2018.LanguageSelector;

    public bool Interactable
    {
        get;
        set
        {
            field = value;
            foreach (var button in _buttons.Values)
                button.Interactable = value;
        }
    } = true;

    /// <summary>Opens or closes the list. The buttons are disabled until they have stopped moving.</summary>
    /// <returns>A transient that ends when the buttons have stopped moving.</returns>
    public Transient UpdateView(Language language, bool expand, bool animated)
    {
        Assert.True(_buttons.ContainsKey(language), "LanguageButtons does not contain key: " + language);
        _buttons[language].Transform.MoveToLast();
        _layout.BackgroundSceneObject.Active = expand;
        foreach (var button in _buttons.Values)
        {
            button.SceneObject.Active = true;
            button.Enabled = false;
        }

        var moving = animated ? MoveButtons(expand) : DeletedTransient();
        moving.Deleted += _ =>
        {
            if (!IsDeleted)
                FinishMoving(language, expand);
        };
        return moving;
    }

    /// <summary>Closes the list with the current language selected, or English if the current language has no button.</summary>
    public void ResetView(bool animated) =>
        UpdateView(_buttons.ContainsKey(LocalisationManager.Language) ? LocalisationManager.Language : Language.English, expand: false, animated);

    /// <summary>Moves the list to its parent's origin.</summary>
    public void ZeroRectPosition() => _layout.MainRectTransform.Transform.LocalPosition = Vector3.Zero;

    public void OnLanguageButtonClicked(Language language)
    {
        if (TeacherPlatform.TeacherPlatform.Instance?.Navigation.Banner.BlockingInput == true)
            return;
        UpdateView(language, !_isExpanded, animated: true).Deleted += _ =>
        {
            if (!_isExpanded && !IsDeleted)
                LanguageSelected?.Invoke(language);
        };
    }

    protected override IEnumerator LoadInternal() => NativeNameFonts.Load();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LanguageSelectorLayout(SceneObject);
        _buttons = new OrderedDictionary<Language, TeacherDashboardButton>
        {
            [Language.English] = _layout.EnglishTeacherDashboardButton,
            [Language.Chinese] = _layout.ChineseTeacherDashboardButton,
            [Language.Russian] = _layout.RussianTeacherDashboardButton,
            [Language.Spanish] = _layout.SpanishTeacherDashboardButton,
            [Language.Vietnamese] = _layout.VietnameseTeacherDashboardButton,
            [Language.Korean] = _layout.KoreanTeacherDashboardButton,
            [Language.Ukrainian] = _layout.UkrainianTeacherDashboardButton,
            [Language.Japanese] = _layout.JapaneseTeacherDashboardButton,
        };
        foreach (var (language, button) in _buttons)
        {
            button.SceneObject.GetBelow<UiText>()[0].Text = language.GetCultureName();
            button.Interactable = Interactable;
            button.OnClick += () => OnLanguageButtonClicked(language);
        }

        ResetView(animated: false);
    }

    /// <summary>Animates the buttons to their places in the open list, or behind the selected one.</summary>
    private Transient MoveButtons(bool expand)
    {
        var starts = _buttons.Values.Select(static button => button.Get<UiRect>()!.AnchoredPosition).ToList();
        return AnimateFor(AnimationDuration, progress =>
        {
            for (var i = 0; i < starts.Count; i++)
                RectAt(i).AnchoredPosition = Vector2.Lerp(starts[i], PositionOf(i, expand), Glidex.easeOutCubic(0, 1, progress));
        });
    }

    private UiRect RectAt(int index) => _buttons.GetAt(index).Value.Get<UiRect>()!;

    private Vector2 PositionOf(int index, bool isExpanded) =>
        isExpanded ? new Vector2(0, -ButtonSpacing * RectAt(index).Size.Y * index) : Vector2.Zero;

    private void FinishMoving(Language selected, bool isExpanded)
    {
        _isExpanded = isExpanded;
        for (var i = 0; i < _buttons.Count; i++)
            RectAt(i).AnchoredPosition = PositionOf(i, isExpanded);
        foreach (var (language, button) in _buttons)
        {
            var isVisible = isExpanded || language == selected;
            button.Enabled = isVisible;
            button.SceneObject.Active = isVisible;
        }
    }
}
