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

/// <summary>A button with the present language. A press unfolds a column of others, and a second one chooses among them.</summary>
public sealed class LanguageSelector(Scope scope) : Physical(scope)
{
    /// <summary>In seconds.</summary>
    public const float AnimationDuration = 0.25f;

    /// <summary>From one button to the next, in their heights.</summary>
    private const float Pitch = 1.25f;

    private LanguageSelectorLayout _layout = null!;
    private OrderedDictionary<Language, TeacherDashboardButton> _buttons = [];
    private bool _isSpread;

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

    /// <returns>What ends when the buttons stand still; none can be pressed before.</returns>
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
                ComeToRest(language, expand);
        };
        return moving;
    }

    /// <summary>Folds up on the present language, or on English where that has no button.</summary>
    public void ResetView(bool animated) =>
        UpdateView(_buttons.ContainsKey(LocalisationManager.Language) ? LocalisationManager.Language : Language.English, expand: false, animated);

    /// <summary>Puts the column where its parent has its origin.</summary>
    public void ZeroRectPosition() => _layout.MainRectTransform.Transform.LocalPosition = Vector3.Zero;

    public void OnLanguageButtonClicked(Language language)
    {
        if (TeacherPlatform.TeacherPlatform.Instance?.Navigation.Banner.BlockingInput == true)
            return;
        UpdateView(language, !_isSpread, animated: true).Deleted += _ =>
        {
            if (!_isSpread && !IsDeleted)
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

    /// <summary>Moves the buttons from where they are to their places in the column, or behind the chosen one.</summary>
    private Transient MoveButtons(bool expand)
    {
        var starts = _buttons.Values.Select(static button => button.Get<UiRect>()!.AnchoredPosition).ToList();
        return AnimateFor(AnimationDuration, share =>
        {
            for (var i = 0; i < starts.Count; i++)
                RectAt(i).AnchoredPosition = Vector2.Lerp(starts[i], PlaceOf(i, expand), Glidex.easeOutCubic(0, 1, share));
        });
    }

    private UiRect RectAt(int index) => _buttons.GetAt(index).Value.Get<UiRect>()!;

    private Vector2 PlaceOf(int index, bool isSpread) => isSpread ? new Vector2(0, -Pitch * RectAt(index).Size.Y * index) : Vector2.Zero;

    private void ComeToRest(Language chosen, bool isSpread)
    {
        _isSpread = isSpread;
        for (var i = 0; i < _buttons.Count; i++)
            RectAt(i).AnchoredPosition = PlaceOf(i, isSpread);
        foreach (var (language, button) in _buttons)
            button.SceneObject.Active = button.Enabled = isSpread || language == chosen;
    }
}
