/*
 * Passes clicks on the card's layout button on to an event that the page can subscribe to.
 */
using System;
using Client.Layouts.Screens.TeacherPlatform.Lessons.NewLesson;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Lessons;

namespace Client.TeacherPlatform.Sections.DunmarrowLessons;

/// <summary>The card with which a teacher requests another custom lesson.</summary>
public sealed class NewLessonButton(Scope scope) : BoundPhysical<NewLessonLayout>(scope)
{
    public event Action? OnClick;

    public override object PrefabKey => Keys.NewLesson;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // The lambda reads OnClick at each click, so handlers added after instantiation are called
        // too.
        Layout.Button.OnClick += () => OnClick?.Invoke();
    }
}
