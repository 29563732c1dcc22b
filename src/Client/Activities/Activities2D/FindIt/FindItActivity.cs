using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.FindIt.FindItScene;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>Three doors show their pictures and close again. Behind which one is the word? No lesson and no launcher offers it.</summary>
public sealed class FindItActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<FindItActivityScene>(activityData, activity)
{
    private const string Question = "Can you find it?";
    private const int MostQuestions = 5;
    private const float RevealTime = 3;

    private readonly List<Door> _currentDoors = [];
    private Door _doorMaster = null!;
    private AnswerSounds _sounds = null!;
    private Future<Door>? _choice;

    public IReadOnlyList<Door> Doors => _currentDoors;

    public bool WaitsForChoice => IsNotNullAndNotDeleted(_choice);

    private FindItSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _doorMaster = new Door(this);
        _sounds = AnswerSounds.OfMatching(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadWords();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var answers = Words.ConvertAll(word => new Answer(word.Text!, AssetsOf(word).Picture(), AssetsOf(word).AudioClip));
        foreach (var right in Rand.ToRandomizedOrder(answers).Take(MostQuestions))
        {
            Layout.QuestionText.Text = Question;
            Layout.QuestionTopicText.Text = right.Text;
            InstantiateDoorsAndSetAnswers([right, .. Rand.ToRandomizedOrder(answers).Except([right]).Take(2)]);
            yield return RevealAllDoors();
            this.Say(right.Audio);
            yield return Guess(right);
            yield return 2f;
        }
    }

    private void InstantiateDoorsAndSetAnswers(List<Answer> answers)
    {
        _currentDoors.ForEach(static door => door.Delete());
        _currentDoors.Clear();
        foreach (var (place, answer) in new[] { Layout.DoorPosLeft, Layout.DoorPosMiddle, Layout.DoorPosRight }.Zip(Rand.ToRandomizedOrder(answers)))
        {
            var door = _doorMaster.Copy();
            door.SetParentAndReset(place);
            door.SetAnswer(answer);
            door.Pressed += Choose;
            Flourish.Arrive(door.SceneObject, 0.08f * _currentDoors.Count);
            _currentDoors.Add(door);
        }
    }

    private IEnumerator RevealAllDoors()
    {
        yield return 0.7f;
        _currentDoors.ForEach(static door => door.Swing(open: true));
        yield return RevealTime;
        yield return NewBarrier([.. _currentDoors.Select(static door => door.Swing(open: false))]);
    }

    private void Choose(Door door)
    {
        if (WaitsForChoice)
            _choice!.SetValue(door);
    }

    private IEnumerator Guess(Answer right)
    {
        while (true)
        {
            yield return _choice = NewFuture<Door>();
            yield return _choice.Value.Reveal();
            if (_choice.Value.Answer == right)
                break;
            yield return _choice.Value.Swing(open: false);
        }

        _sounds.PlayRight();
        ActivityScene.Cheer.Sparkle(_choice.Value.Position);
        yield return _choice.Value.GrowSpriteInside(2, 1);
    }
}
