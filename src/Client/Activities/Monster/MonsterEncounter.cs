using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Monster.Inputs;
using Client.Activities.Monster.Physicals;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster;

/// <summary>One round of the monster game: its word, its question, its monster and the input that fights it.</summary>
public sealed class MonsterEncounter : ActivityBeat<MonsterActivity>
{
    private readonly IInput _inputMaster;

    public MonsterEncounter(MonsterActivity activity, CurriculumWord curriculumWord, MonsterEnemy monster) : base(activity)
    {
        var answerCategory = activity.ActivityData.AnswerCategory;
        _inputMaster = Inputs.Inputs.FirstOrNewInputMasterForLearning(activity, answerCategory);
        CurriculumWord = curriculumWord;
        if (answerCategory == LearningCategory.Phonic)
            Phonics = [.. (curriculumWord.Phonics ?? []).OfType<CurriculumPhonic>()];

        Question = SetDependant(new Question(activity, curriculumWord, Phonics));
        QuestionPrediction = SetDependant(new Question(activity, curriculumWord, Phonics));
        Monster = monster;
    }

    public enum CombatResultType
    {
        Undefined = 0,
        MonsterDefeat = 1,
        MonsterDodge = 2,
    }

    /// <summary>The outcome of the current attempt.</summary>
    public CombatResultType CombatResult { get; private set; }

    public bool IsMonsterDefeated => CombatResult == CombatResultType.MonsterDefeat;

    public IInput? Input { get; private set; }

    /// <summary>All answers that exist. Each adds and removes itself. Not used at present.</summary>
    public List<Answer> Answers { get; } = [];

    public CurriculumWord CurriculumWord { get; }

    /// <summary>The phonics of the word; null unless the child spells it.</summary>
    public List<CurriculumPhonic>? Phonics { get; }

    /// <summary>The question as the child sees it, which advances when an answer hits.</summary>
    public Question Question { get; }

    /// <summary>A copy of the question that advances as soon as an answer is thrown.</summary>
    public Question QuestionPrediction { get; }

    public MonsterEnemy Monster { get; }

    /// <summary>Loads the input, unless an earlier round has loaded it.</summary>
    public IEnumerator Prepare()
    {
        if (!_inputMaster.IsLoaded)
            yield return _inputMaster.Load();
    }

    /// <summary>Creates the input, unless the one of the previous attempt can be used again.</summary>
    public IEnumerator Spawn()
    {
        Input ??= SetDependant(_inputMaster.Clone());
        yield break;
    }

    /// <summary>A routine that runs one attempt, until the monster has been defeated or has dodged.</summary>
    public IEnumerator Combat(int monsterStopPoint)
    {
        var input = Input!;
        CombatResult = CombatResultType.Undefined;
        input.OnResult += SetCombatResult;
        yield return input.Present(monsterStopPoint);
        while (CombatResult == CombatResultType.Undefined)
            yield return null;

        input.OnResult -= SetCombatResult;
        yield return input.Cleanup();
        if (!input.RespawnEachRound)
            yield break;

        input.Delete();
        Input = null;
    }

    public override void HandleInput()
    {
        base.HandleInput();
        if (Input is { IsDeleted: false })
            Input.HandleInput();
    }

    private void SetCombatResult(IInput.InputResultType result) =>
        CombatResult = result == IInput.InputResultType.Correct ? CombatResultType.MonsterDefeat : CombatResultType.MonsterDodge;
}
