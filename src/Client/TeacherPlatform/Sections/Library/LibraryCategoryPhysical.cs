/*
 * Shows a category's name, icon and position-dependent colour on a pooled button, and passes the
 * category to a callback when clicked. SetData must be called once per use, after the button
 * leaves the pool.
 */
using System;
using Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategory;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The button that opens a library category.</summary>
public sealed class LibraryCategoryPhysical(Scope scope) : BoundPhysical<LibraryCategoryLayout>(scope), IPoolable
{
    public override object PrefabKey => Keys.LibraryCategory;

    public void SetData(CurriculumLibraryCategory category, int colourIndex, Action<CurriculumLibraryCategory> onClick)
    {
        Layout.CategoryName.Text = category.DisplayName ?? "";
        Layout.CategoryIcon.ShowIcon(category.Icon, Scope, otherwise: Branding.IconWhiteBg);
        SceneObject.Require("Ground").Get<UiImage>()!.Color = CardColours.Ground(colourIndex);
        Layout.Button.OnClick += () => onClick(category);
    }

    public void ReleasedFromPool()
    {
    }

    /// <summary>
    /// SetData adds a handler on each use, so without this a reused button would also open the
    /// category it showed before.
    /// </summary>
    public void ReturnedToPool() => Layout.Button.ClearOnClickEvents();
}
