/*
 * Checks the popups that a guest meets in the classroom: which design is detected, whether the
 * answer is reported, and how the window's height follows its text.
 */
using System.Linq;
using Client.Screens.Common;
using Client.Screens.SetupFlow;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Classroom;

public sealed class ClassroomPopupTests : ClassroomTestBase
{
    public ClassroomPopupTests() => EnterAsGuest();

    [Fact]
    public void GenericPopupUsesTheClassroomDesignExceptDuringSetup()
    {
        Assert.Equal(GenericPopup.PopupDesign.TeacherPlatform, GenericPopup.DetectPopupDesign());
        ScreenManager.Overlay(new SetupFlow(Product.WrenfoldTeacherPlatform));
        Assert.Equal(GenericPopup.PopupDesign.SetupFlow, GenericPopup.DetectPopupDesign());
    }

    [Fact]
    public void GenericPopupReportsTheConfirmation()
    {
        // Null stands for no answer yet, so the final check also fails if the callback never ran.
        bool? answer = null;
        GenericPopup.Confirm("", "Really?", responded: isConfirmed => answer = isConfirmed);
        Open("Confirm");
        Assert.True(answer);
    }

    [Fact]
    public void ConfirmationPopupGrowsWithItsTextToFourTimesItsHeight()
    {
        var height = HeightWith(lines: 1);
        // Ten lines must add at least 100 to the height of one line but no more than double it,
        // whereas a hundred lines run into the limit of exactly four times.
        Assert.InRange(HeightWith(lines: 10), height + 100, height * 2);
        Assert.Equal(height * 4, HeightWith(lines: 100));

        float HeightWith(int lines)
        {
            var popup = TPConfirmationPopup.ShowConfirmation("", string.Join('\n', Enumerable.Repeat("Are you sure?", lines)), null, null, null);
            Settle();
            Shot($"confirmation-{lines}");
            var size = popup.Layout.WindowRect.Size;
            popup.Delete();
            return size.Y;
        }
    }
}
