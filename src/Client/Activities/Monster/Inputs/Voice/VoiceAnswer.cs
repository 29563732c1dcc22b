using System;
using System.Collections;
using Client.Screens;

namespace Client.Activities.Monster.Inputs.Voice;

/// <summary>A spoken answer, which flies from the child's hand as a spell.</summary>
public sealed class VoiceAnswer(MonsterActivity activity) : Answer(activity)
{
    private const float BeforeThrowSeconds = 0.2f;

    public bool IsCorrect { get; set; }

    /// <summary>A routine that throws the spell and ends with its flight. Only a correct spell shows its word.</summary>
    public IEnumerator Launch(MonsterEncounter encounter, bool correct, string displayedWord, Action beforeThrow, CollisionHandler onCollision)
    {
        SceneObjectName = $"{GetType().Name} {displayedWord}";
        Target = encounter;
        Hint.Initialize(this, "");
        SetActive(false);
        Emission = 0;
        IsCorrect = correct;
        yield return BeforeThrowSeconds;

        Position = GameWorldRuntime.Player.PropBone.Position;
        SetActive(true);
        Emission = 1;
        if (correct)
            Text = displayedWord;

        beforeThrow();
        yield return ShootAnswer(onCollision);
    }
}
