using System;
using Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelIcon;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;
using Keys = Client.Assets.Screens.TeacherPlatform.LevelLessonsSection;

namespace Client.TeacherPlatform.Sections.Levels;

/// <summary>The card of a course or a level.</summary>
public sealed class LevelIcon(Scope scope) : BoundPhysical<LevelIconLayout>(scope), IPoolable
{
    private Future<Sprite?>? _pendingThumbnail;

    public event Action? OnClick;

    public override object PrefabKey => Keys.LevelIcon;

    public void SetData(string? title, Sprite? thumbnail)
    {
        Layout.Title.Text = title ?? "";
        SetThumbnail(thumbnail);
    }

    public void SetThumbnail(Sprite? thumbnail)
    {
        _pendingThumbnail = null;
        Layout.CoverImage.Sprite = thumbnail;
    }

    /// <summary>Shows the picture when it has loaded, unless the card has been reused or got another picture in the meantime.</summary>
    public void SetThumbnail(Future<Sprite?>? thumbnail)
    {
        _pendingThumbnail = thumbnail;
        thumbnail?.Deleted += _ =>
        {
            if (_pendingThumbnail == thumbnail && thumbnail.Available)
                SetThumbnail(thumbnail.Value);
        };
    }

    public void SetColour(int index) => SceneObject.Require("Ground").Get<UiImage>()!.Color = CardColours.Ground(index);

    /// <summary>Not used at present, except to enable cards that return to the pool.</summary>
    public void EnableButton(bool isEnabled) => Layout.Button.Interactable = isEnabled;

    public void ReleasedFromPool()
    {
    }

    public void ReturnedToPool()
    {
        EnableButton(true);
        OnClick = null;
        _pendingThumbnail = null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.Button.OnClick += () => OnClick?.Invoke();
    }
}
