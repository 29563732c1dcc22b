using Client.Activities.RobotTalk;

namespace Client.UIs.DebugMenu;

/// <summary>Plays robot talk: puts each sentence, or nonsense for a wrong answer, into the debug speech text.</summary>
public sealed class AutoRobot : AutoActivity
{
    private const string WrongAnswer = "[UNINTELLIGIBLE GIBBERISH]";

    private string currentAnswer = "";
    private string correctAnswer = "";
    private int currentSentenceIndex;

    private RobotTalkActivity act => (RobotTalkActivity)Activity!;

    public override void DoActivity()
    {
        CheckActivityStatus();
        if (currentAnswer != "")
            return;
        ChooseAnswer();
        DebugMenuController.InsertSpeechAnswer(currentAnswer);
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null) => currentAnswer = answerIsCorrect ?? RollForCorrectAnswer ? correctAnswer : WrongAnswer;

    public override void ResetTracking()
    {
        currentAnswer = "";
        correctAnswer = "";
    }

    public override void CheckActivityStatus()
    {
        if (act.CurrentSentenceIndex != currentSentenceIndex)
            currentAnswer = "";
        currentSentenceIndex = act.CurrentSentenceIndex;
        correctAnswer = act.CurrentSentence;
    }
}
