/*
 * Opens the popup over a running breathing activity, taps its button and waits until the callback
 * has run and the message is gone.
 */
using Client.Activities.Mindfulness;
using Client.Learning;
using Client.Screens.Common;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

/// <summary>Tests of the popup that shows a message and one button during a classroom activity.</summary>
public sealed class ConfirmationPopupTests : PlayedActivity
{
    [Fact]
    public void ConfirmationPopupInAnActivityClosesWithItsButton()
    {
        Play<MindfulnessActivity>(EngineActivityType.MindfulBreathing);
        var confirmed = false;
        ConfirmationPopup.ConfirmationPopupDA.Show("Time is up!", null, () => confirmed = true);
        Until(() => Shows("Time is up!"));
        ShotAfter("activity-message", seconds: 0.5f);
        Tap("DigitalActivityConfirmation/ConfirmButton");
        // Both conditions are awaited together, so the callback and the closing may happen in
        // different frames, in either order.
        Until(() => confirmed && !Shows("Time is up!"), seconds: 2);
        Quit();
    }
}
