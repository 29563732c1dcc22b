/*
 * Draws a level's button as normal or pressed and reports clicks together with the level from
 * SetLevel, which must therefore be called before the button can be used. It changes its own look
 * only: the listener of LevelButtonClicked resets the other buttons.
 */
using System;
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningProgressionLevelButton;
using Client.TeacherPlatform.Utility;
using GameEngine;
using GameWorld.Progression.Core;
using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>A button that selects the level whose words are listed. The child's current level has a label.</summary>
public sealed class LearningProgressionLevelButton(Scope scope) : Physical(scope)
{
    private const int LevelNameCharsLimit = 5;

    private LearningProgressionLevelButtonLayout _layout = null!;
    private ProgressionLevel _level = null!;
    /// <summary>
    /// Taken from the prefab's own image, whereas the pressed sprite differs by level and comes
    /// from the caller.
    /// </summary>
    private Sprite? _normalSprite;
    private Sprite? _pressedSprite;

    public event Action<ProgressionLevel>? LevelButtonClicked;

    public override object PrefabKey => LearningProgression.LearningProgressionLevelButton;

    /// <summary>
    /// Shortens Name, not the display name shown on the button. The progress page builds the key of
    /// the pressed sprite from this result, so changing the limit changes those keys too.
    /// </summary>
    public static string ShortName(ProgressionLevel level) => Shorten(level.Name);

    public void SetLevel(ProgressionLevel level, bool isCurrent, Sprite? buttonPressedSprite)
    {
        _level = level;
        // Stored before the branch below, because SetButtonPressed reads it.
        _pressedSprite = buttonPressedSprite;
        _layout.LevelText.Text = Shorten(level.GetDisplayName());
        _layout.NowSceneObject.Active = isCurrent;
        if (isCurrent)
            SetButtonPressed();
        else
            ResetButton();
    }

    public void SetButtonPressed() => Show(_pressedSprite, nameof(TeacherPlatformStyles.LearningProgressLevelIconTextSelected));

    public void ResetButton() => Show(_normalSprite, nameof(TeacherPlatformStyles.LearningProgressLevelIconTextUnSelected));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningProgressionLevelButtonLayout(SceneObject);
        // Must be read before the first call to Show, which overwrites the image.
        _normalSprite = _layout.LevelButtonImage.Sprite;
        _layout.LevelButton.Clicked += () =>
        {
            LevelButtonClicked?.Invoke(_level);
            // Only now, because the page resets all buttons in the event.
            SetButtonPressed();
        };
    }

    /// <summary>
    /// The minimum keeps the range valid for short names: "AB" has length 2 and stays whole, while
    /// "ABCDEFG" is cut to "ABCDE".
    /// </summary>
    private static string Shorten(string name) => name[..Math.Min(name.Length, LevelNameCharsLimit)];

    private void Show(Sprite? background, string style)
    {
        _layout.LevelButtonImage.Sprite = background;
        _layout.LevelText.SetStyle(style);
    }
}
