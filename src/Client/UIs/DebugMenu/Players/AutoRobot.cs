/*
 * Inserts one answer per sentence. The answer is kept after insertion, which makes further steps
 * return early, until CheckActivityStatus sees another sentence index and clears it.
 */
using Client.Activities.RobotTalk;

namespace Client.UIs.DebugMenu;

/// <summary>Plays robot talk: puts each sentence, or nonsense for a wrong answer, into the debug speech text.</summary>
public sealed class AutoRobot : AutoActivity
{
    private const string WrongAnswer = "[UNINTELLIGIBLE GIBBERISH]";

    private string _currentAnswer = "";
    private string _correctAnswer = "";
    private int _currentSentenceIndex;

    private RobotTalkActivity act => (RobotTalkActivity)Activity!;

    public override void DoActivity()
    {
        // Must come first, because ChooseAnswer takes the sentence that this call stores.
        CheckActivityStatus();
        if (_currentAnswer != "")
            return;
        ChooseAnswer();
        DebugMenuController.InsertSpeechAnswer(_currentAnswer);
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null) => _currentAnswer = answerIsCorrect ?? RollForCorrectAnswer ? _correctAnswer : WrongAnswer;

    public override void ResetTracking()
    {
        _currentAnswer = "";
        _correctAnswer = "";
    }

    public override void CheckActivityStatus()
    {
        // Compared before the index is overwritten: going from 2 to 3 clears the answer, then 3 is
        // noted. The sentence is refreshed on every call, which also restores it after
        // ResetTracking.
        if (act.CurrentSentenceIndex != _currentSentenceIndex)
            _currentAnswer = "";
        _currentSentenceIndex = act.CurrentSentenceIndex;
        _correctAnswer = act.CurrentSentence;
    }
}
