using Client.Activities.Common.UITutorial;
using Client.Activities.Drawing.Tutorials;

namespace Client.Activities.Drawing;

/// <summary>
/// The tutorial of the art class. The tutor explains the first class and offers to do so again. From then on he helps a child who fails.
/// </summary>
public sealed class DrawingTutorial : UIActivityTutorialSpots
{
    private readonly DrawingActivity _activity;

    public DrawingTutorial(DrawingActivity activity)
    {
        _activity = activity;
        MonkeyIntroducesDrawing.TryAdd(this, activity);
        if (MonkeyOffersDrawingTutorial.TryAdd(this, activity))
            SequenceList[^1].OnEndedSuccessfully += AttemptToAddMonkeyTracksDrawingTutorial;
        MonkeyTracksDrawing.TryAdd(this, activity);
        activity.RoundEnded += AttemptToAddMonkeyTracksDrawingTutorial;
    }

    public void AttemptToAddMonkeyTracksDrawingTutorial()
    {
        MonkeyTracksDrawing.TryAdd(this, _activity);
        NextSequence();
    }

    public override void Cleanup()
    {
        _activity.RoundEnded -= AttemptToAddMonkeyTracksDrawingTutorial;
        base.Cleanup();
    }
}
