/*
 * Plays ten activities in a signed-in class and checks where the cards of the activity bar lie
 * after scrolling and after a removal. The positions are rounded and compared with constants of
 * the layout, so a change to card or arrow widths has to be repeated here.
 */
using System;
using System.Linq;
using System.Runtime.CompilerServices;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Sections.PlayLessons;
using Xunit;

namespace Tests.Classroom;

public sealed class ActivityInfoBarTests : SignedInClassroomTestBase
{
    /// <summary>The distance between the left edges of neighbouring cards.</summary>
    private const float CardDistance = 159;

    private const float ArrowWidth = 50;

    /// <summary>The first card's position beside the left arrow.</summary>
    private const float FirstCardX = 59;

    /// <summary>The distance by which ten activities and the end button can be scrolled.</summary>
    private const float ScrollDistance = 706;

    /// <summary>
    /// Looks the bar up through the current player, so an activity must be playing before it is
    /// used.
    /// </summary>
    private static ActivityInfoBar Bar => BarOf(Player!);

    [Fact]
    public void ActivityInfoBarScrollsByThreeCards()
    {
        PlayTenActivities();
        Assert.Equal(FirstCardX + ArrowWidth, XOf(0));
        Assert.False(Bar.LeftArrow.IsActive);

        Open("RightArrow");
        // A step is three cards: 109 - 477 = -368.
        Assert.Equal(FirstCardX + ArrowWidth - 3 * CardDistance, XOf(0));
        Open("RightArrow");
        // A full step would lead to -845, but the bar stops at its end: 59 - 706 = -647. On the
        // way back it likewise stops at 59 instead of going past it.
        Assert.Equal(FirstCardX - ScrollDistance, XOf(0));
        Assert.True(Bar.LeftArrow.IsActive);
        Assert.False(Bar.RightArrow.IsActive);
        Open("LeftArrow");
        Open("LeftArrow");
        Assert.Equal(FirstCardX, XOf(0));
    }

    [Fact]
    public void ActivityInfoBarClosesTheGapOfARemovedCard()
    {
        PlayTenActivities();
        var first = XOf(0);
        // The former fourth card becomes the child at index 2 at once, while its position still
        // has to slide from three distances to two.
        Bar.RemoveActivityInfoItem(2, deleteImmediately: true);
        Wait(0.1f);
        // One pixel inside both ends shows that the card is on its way: with the first card at
        // 109, between 428 and 585.
        Assert.InRange(XOf(2), first + 2 * CardDistance + 1, first + 3 * CardDistance - 1);
        Wait(0.2f);
        Assert.Equal(first + 2 * CardDistance, XOf(2));
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_activityBar")]
    private static extern ref ActivityInfoBar BarOf(ActivityPlayer player);

    private static float XOf(int card) =>
        MathF.Round(Bar.Layout.LessonContainer.Transform.Child(card).UiRect!.AnchoredPosition.X);

    private void PlayTenActivities()
    {
        SignIn();
        ChooseClass("Robins");
        Play([.. Enumerable.Repeat(Lessons[0].DigitalActivities[0], 10)]);
    }
}
