/*
 * Runs a memory game in rounds: three doors briefly show their pictures and close, and the child
 * must open the one that matches the question. LoadAllContent loads the words and the question
 * clip, builds the questions and waits for the door template; RunActivityInternal then plays one
 * round per question. A transient stands for each round: SubscribeToDoors lets the right door
 * delete it, which resumes the waiting main routine. The doors of the current round are kept in
 * _currentDoors, so InstantiateDoorsAndSetAnswers must run before the methods that subscribe to,
 * reveal or search them.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.FindIt.FindItScene;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>The game in which the child remembers which of three doors hides a picture. Not used at present.</summary>
public sealed class FindItActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<FindItActivityScene>(activityData, activity)
{
    private const string QuestionSentence = "Can you find it?";
    private const int MostQuestions = 5;
    private const int DoorCount = 3;
    private const float OpeningSeconds = 1;
    private const float RevealSeconds = 2;
    private const float FoundSizeMultiple = 3;
    private const float GrowSeconds = 1;
    private const float BeforeNextQuestionSeconds = 2;

    private readonly List<Pair<Question, List<Answer>>> _possibleQuestions = [];
    private readonly List<Door> _currentDoors = [];
    private Door _doorMaster = null!;
    private AnswerSounds _sounds = null!;
    private AudioClip? _questionAudio;

    protected override int FewestChoices => DoorCount;

    private FindItSceneLayout Layout => ActivityScene.SceneLayout;

    public static Sprite CreateSpriteFromTexture2D(Texture texture) => texture.CreateSprite();

    public void SetQuestion(string question, string answerText)
    {
        Layout.QuestionText.Text = question;
        Layout.QuestionTopicText.Text = answerText;
    }

    /// <summary>Replaces the doors, and moves three random answers from the list behind them.</summary>
    public void InstantiateDoorsAndSetAnswers(List<Answer> answerList)
    {
        _currentDoors.ForEach(static door => door.Delete());
        _currentDoors.Clear();
        foreach (var place in new[] { Layout.DoorPosLeft, Layout.DoorPosMiddle, Layout.DoorPosRight })
        {
            var door = _doorMaster.Clone();
            door.SetParentAndReset(place);
            // PopRandom removes the answer from the caller's list, so no answer is dealt twice.
            // The list must hold at least three answers and is shorter by three afterwards.
            door.SetAnswer(Rand.PopRandom(answerList));
            _currentDoors.Add(door);
        }
    }

    /// <summary>Makes the right door end the round when it is opened, and the others close again.</summary>
    public void SubscribeToDoors(Transient round, Question question)
    {
        foreach (var door in _currentDoors)
        {
            door.OnOpened += answer =>
            {
                // OnOpened comes only after the door has swung open and said its answer, so the
                // round ends, or the wrong door closes, after the recording.
                if (question.IsCorrect(answer))
                    round.Delete();
                else
                    door.NewCoroutine(door.Close);
            };
        }
    }

    /// <summary>A routine that shows the pictures behind the doors.</summary>
    /// <param name="time">The time for which the doors are open, in seconds.</param>
    public IEnumerator RevealAllDoors(float time)
    {
        var holder = NewTransient();
        foreach (var door in _currentDoors)
            door.NewCoroutine(() => door.RevealWhileTransientAlive(holder));
        // With a time of 2 the holder lives for 3 seconds. The doors need the first 0.5 to swing
        // open, so they stand fully open for about 2.5 before they close.
        yield return OpeningSeconds + time;
        holder.Delete();
    }

    /// <summary>
    /// First throws if no door matches, so the right answer must be among those dealt to the doors.
    /// </summary>
    public Door GetCorrectDoor(Question question) => _currentDoors.First(door => question.IsCorrect(door.Answer));

    /// <summary>A routine that loads the narrator's clip of a sentence, if there is one. Outside the classroom it does nothing.</summary>
    public IEnumerator LoadQuestionClip(string questionSentence)
    {
        // Spaces, apostrophes and full stops are dropped and a question mark becomes Q, so "Can
        // you find it?" gives "CanyoufinditQ"; the lookup ignores case. If that names no clip, the
        // sanitized sentence is tried.
        var name = questionSentence.Replace(" ", "").Replace("'", "").Replace(".", "").Replace("?", "Q");
        var isKnown = TryFindNarrator(name, out var key) || TryFindNarrator(AssetHelper.SanitizeMemberName(questionSentence), out key);
        if (!isKnown || Platform.Instance is not { } platform)
            yield break;
        var clip = Asset.LoadAsync<AudioClip>(key, platform);
        yield return clip;
        _questionAudio = clip.Value;
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _doorMaster = new Door(this);
        _sounds = AnswerSounds.OfMushroomGame(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadWords();
        yield return LoadQuestionClip(QuestionSentence);
        MakeQuestions();
        while (!_doorMaster.IsLoaded)
            yield return null;
        Layout.QuestionTopicSpriteSceneObject.Active = false;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        foreach (var pair in _possibleQuestions)
        {
            var question = pair.A;
            _allowInput = false;
            var round = NewTransient("Find It Activity Round");
            SetQuestion(question.QuestionString, pair.B.First(question.IsCorrect).Text);
            // Passes a copy, because dealing the answers takes them out of the list, while the
            // pair keeps its own.
            InstantiateDoorsAndSetAnswers([.. pair.B]);
            SubscribeToDoors(round, question);
            yield return RevealAllDoors(RevealSeconds);
            _allowInput = true;
            // Runs beside the round, so a door can be opened before the question has been spoken
            // to the end.
            NewCoroutine(() => Ask(question));
            yield return round;

            var found = GetCorrectDoor(question);
            _sounds.PlayRight();
            ActivityScene.Cheer.Sparkle(found.Position);
            yield return found.GrowSpriteInside(FoundSizeMultiple, GrowSeconds);
            yield return BeforeNextQuestionSeconds;
        }
    }

    /// <summary>
    /// TryParse also accepts numeric text, even for values without a name, so IsDefined is needed
    /// to reject a number that belongs to no clip.
    /// </summary>
    private static bool TryFindNarrator(string name, out Narrator key) => Enum.TryParse(name, ignoreCase: true, out key) && Enum.IsDefined(key);

    /// <summary>Creates questions for some of the words, each with two wrong answers.</summary>
    private void MakeQuestions()
    {
        var answers = new List<Answer>();
        foreach (var word in Choices)
        {
            if (AssetsOf(word).Texture is { } picture && TryFindNarrator(AssetHelper.SanitizeMemberName(word.Text!), out var voice))
                answers.Add(new Answer(Guid.NewGuid(), voice, word.Text!, CreateSpriteFromTexture2D(picture)));
        }

        // With fewer than three usable words the doors can't be filled, so no question is made and
        // the main routine plays no round.
        if (answers.Count < DoorCount)
            return;
        foreach (var right in Rand.RandomItem(answers, MostQuestions))
        {
            // The right answer is excluded here and added below, so that it can't appear behind
            // two doors.
            var others = Rand.RandomItem(answers, DoorCount - 1, exclude: [right]);
            _possibleQuestions.Add(new Pair<Question, List<Answer>>(new Question(QuestionSentence, right.ID), [right, .. others]));
        }
    }

    private IEnumerator Ask(Question question)
    {
        yield return this.Say(_questionAudio);
        // Plays the right answer's own recording without opening its door, so the child hears
        // which picture to look for.
        yield return GetCorrectDoor(question).PlayAudio();
    }
}
