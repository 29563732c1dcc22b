using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using Client.Learning;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform.Utility;

/// <summary>Extension methods for the classroom's UI that show icons and durations, and scroll lists to the top.</summary>
public static class TPUIExtensions
{
    /// <summary>The icon that was requested last for each graphic. Cards are reused, and an icon that loads slowly must not replace a newer one.</summary>
    private static readonly ConditionalWeakTable<UiGraphic, CurriculumIcon?> RequestedIcons = [];

    /// <summary>Shows an activity's duration in minutes, or nothing if it is less than a minute.</summary>
    public static void SetDurationText(this ClassroomActivity activity, TeacherDashboardText text) => text.Text = DurationOf(activity);

    /// <summary>Shows an activity's duration and the name of its content. Not used at present, because every <c>ActivityPreview</c> has a lesson.</summary>
    public static void SetDurationAndUnitNameText(this ClassroomActivity activity, TeacherDashboardText text) =>
        text.Text = (DurationOf(activity) is { Length: > 0 } duration ? duration + " | " : "") + activity.GetActivityDataDisplayName();

    /// <summary>Shows an icon as soon as it has loaded, and nothing until then.</summary>
    /// <param name="otherwise">The sprite to show if there is no icon.</param>
    public static void ShowIcon(this UiImage image, CurriculumIcon? icon, Scope scope, Sprite? otherwise = null)
    {
        image.HideWhileEmpty = true;
        image.Sprite = icon == null ? otherwise : null;
        ShowWhenLoaded(image, icon, scope, sprite => image.Sprite = sprite);
    }

    /// <summary>Shows an icon as soon as it has loaded, and nothing until then.</summary>
    public static void ShowIcon(this UiPicture picture, CurriculumIcon? icon, Scope scope)
    {
        picture.Enabled = false;
        ShowWhenLoaded(picture, icon, scope, sprite =>
        {
            picture.Texture = sprite?.Texture;
            picture.Enabled = true;
        });
    }

    public static Future<IconAssets> LoadIcon(this CurriculumIcon icon, Scope scope) => icon.LoadAssets<CurriculumIconAssetMapping, IconAssets>(scope);

    public static void ScrollToTop(this UiScrollView view)
    {
        view.Velocity = Vector2.Zero;
        view.Content!.AnchoredPosition = view.Content.AnchoredPosition with { Y = 0 };
    }

    private static void ShowWhenLoaded(UiGraphic target, CurriculumIcon? icon, Scope scope, Action<Sprite?> show)
    {
        RequestedIcons.AddOrUpdate(target, icon);
        icon?.LoadIcon(scope).Arrived += assets =>
        {
            if (target.Exists() && RequestedIcons.TryGetValue(target, out var requested) && requested == icon)
                show(assets.Value.Sprite);
        };
    }

    private static string DurationOf(ClassroomActivity activity) => (int)activity.Duration.TotalMinutes switch
    {
        < 1 => "",
        1 => string.Format(Strings.DIYLessons.LessonEdit.Activity.TimeEstimateMinute, 1),
        var minutes => string.Format(Strings.DIYLessons.LessonEdit.Activity.TimeEstimate, minutes),
    };
}
