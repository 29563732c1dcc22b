/*
 * Turns one arrow object of the activity bar into a button: clicks are passed on through an event,
 * on which the bar scrolls, and the icon darkens between pointer down and up.
 */
using System;
using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityArrowElement;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.DIYLessons;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>An arrow button at one end of the activity bar.</summary>
public sealed class ActivityBarArrowButton : Physical
{
    private static readonly Color DefaultColour = Color.White;
    private static readonly Color PressedColor = new(0.8f, 0.8f, 0.8f);

    private readonly ActivityArrowElementLayout _layout;

    public ActivityBarArrowButton(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: true)
    {
        _layout = new ActivityArrowElementLayout(sceneObject);
        // The event is read at each click, so the bar can subscribe after construction; without
        // subscribers a click does nothing.
        _layout.Button.OnClick += () => OnButtonPressed?.Invoke();
        _layout.RootEventTrigger.Add(PointerEventKind.Down, OnPointerDown);
        _layout.RootEventTrigger.Add(PointerEventKind.Up, OnPointerUp);
        // The scene object belongs to the bar and is used again for the next lesson.
        Deleted += _ =>
        {
            // Handlers left on the object would run beside those of the next button built on it.
            _layout.Button.ClearOnClickEvents();
            _layout.RootEventTrigger.Clear();
        };
    }

    public event Action? OnButtonPressed;

    public override object PrefabKey => Keys.ActivityArrowElement;

    /// <summary>
    /// Despite the name, this sets an anchored position; the bar passes x = 0 for the left arrow
    /// and its right end for the other.
    /// </summary>
    public void SetScreenPosition(float x, float y) => _layout.RectTransform.AnchoredPosition = new Vector2(x, y);

    public void OnPointerDown(UiEvent pointer) => _layout.ArrowIconImage.Color = PressedColor;

    public void OnPointerUp(UiEvent pointer) => _layout.ArrowIconImage.Color = DefaultColour;
}
