/*
 * Checks the rule by which a phonic question takes its answers, and the effect that a swipe answer
 * shows as its emission rises. Both tests begin in StartGame, which plays a real game through
 * MonsterDriver until answers are offered; before that, the encounter and its answers may not be
 * there to read. The first test then works on a Question of its own, the second on an answer of
 * the running game.
 */
using System;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Activities.Monster;
using Client.Activities.Monster.Inputs;
using Client.Activities.Monster.Inputs.Swipe;
using Client.Areas;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Monsters;

public sealed class MonsterAnswerTests : EndToEndTestBase
{
    private readonly MonsterDriver _monsters;

    public MonsterAnswerTests() => _monsters = new MonsterDriver(this);

    [Fact]
    public void MonsterQuestionAdvancesOnlyWithItsNextPhonic()
    {
        var game = StartGame(LearningCategory.Phonic);
        var word = game.ActiveEncounter!.CurriculumWord;
        var phonics = game.ActiveEncounter.Phonics!;
        // A question apart from the encounter's own, so its progress starts at 0 and only the
        // throws below move it.
        var question = new Question(game, word, phonics);
        (int Phonic, bool Accepted, int Progress, bool Complete)[] throws =
            [(0, true, 1, false), (0, false, 1, false), (2, false, 1, false), (1, true, 2, false), (2, true, 3, true), (2, false, 3, true)];

        foreach (var (phonic, accepted, progress, complete) in throws)
        {
            var answer = new SwipeAnswer(game) { CurriculumWord = word, PhonemeAnswer = new PhonemeAnswer(phonics[phonic]) };
            // Given a progress, IsCorrect judges the phonic against that place in the word, so it
            // holds even for throws that Answer refuses because another place is next.
            Assert.True(question.IsCorrect(answer, progress: phonic));
            Assert.Equal(accepted, question.Answer(answer));
            Assert.Equal(progress, question.Progress);
            Assert.Equal(complete, question.Complete);
        }
    }

    [Fact]
    public void SwipeAnswerShowsOneSpellEffectThatGrowsWithItsEmission()
    {
        StartGame(LearningCategory.Image);
        var spell = MonsterDriver.FindAnswer(correct: true);
        (float Emission, string Effect, float Size)[] effects = [(0, "Min", 0.6f), (0.25f, "Min", 0.75f), (0.5f, "Max", 0.9f), (1, "Max", 1.2f)];

        foreach (var (emission, effect, size) in effects)
        {
            spell.Emission = emission;
            // Single also fails if the Min effect stays on when Max takes over at 0.5. The sizes
            // follow 0.6 + 0.6 × emission: 0.25 gives 0.75.
            var halo = Assert.Single(spell.SceneObject.GetBelow<MeshRenderer>(), static renderer => renderer.Enabled && IsEffect(renderer));
            Assert.StartsWith(effect, halo.Transform.Parent!.Name);
            Assert.Equal(size, halo.Transform.LocalScale.X, precision: 3);
        }

        static bool IsEffect(Renderer renderer) => renderer.Transform.Parent!.Name.Contains("MagicProjectile", StringComparison.Ordinal);
    }

    private MonsterActivity StartGame(LearningCategory answers)
    {
        Tutor.EnterHub();
        TutorialSequence.tutorialForced = TutorialSequence.TutorialForceSetting.AlwaysOff;
        var game = _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Reading, answers);
        _monsters.UntilAnswersOffered();
        return game;
    }
}
