using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Stories;
using GameEngine;
using Tech.General;

namespace Client.Activities.MushroomCollector;

/// <summary>The two classmates. In most rounds just one of them runs to the bed of the right answer, so that the child cannot simply follow them.</summary>
public sealed class MushroomCollectors : ActivityBeat<MushroomActivity>
{
    public const int BotCount = 2;

    /// <summary>One in this many rounds has no classmate in the right bed.</summary>
    private const int RoundsInABag = 10;

    private readonly List<CollectMode> _collectModeOrders = [];

    public MushroomCollectors(MushroomActivity activity) : base(activity)
    {
        foreach (var classmate in Rand.ToRandomizedOrder(Pellora.WorldService!.ClassMates.ClassmatesData).Take(BotCount))
            Collectors.Add(new MushroomCollectorBot(activity, ActorNames.Classmate, classmate.StudentData));
        var guests = Actors.NamedStudentNames.ToList();
        while (Collectors.Count < BotCount)
            Collectors.Add(new MushroomCollectorBot(activity, Rand.PopRandom(guests), null));
    }

    private enum CollectMode
    {
        OneCorrect,
        BothIncorrect,
    }

    public List<MushroomCollectorBot> Collectors { get; } = [];

    public IEnumerator StartStudents(AnimatorAsset overrideAnimatorController)
    {
        for (var i = 0; i < Collectors.Count; i++)
        {
            Collectors[i].Instantiate();
            Collectors[i].ActorController.AvoidancePriority += i;
            Collectors[i].ActorController.PushAnimatorControllerImmediately(overrideAnimatorController);
        }

        yield return null;
        Collectors.ForEach(static bot => bot.Start());
    }

    public void RunToRandomGardenBed(List<GardenBed> gardenBeds, int answerIndex)
    {
        var lucky = NextMode() == CollectMode.OneCorrect ? Rand.RandomItem(Collectors) : null;
        var wrongBeds = gardenBeds.FindAll(bed => bed.Index != answerIndex);
        foreach (var bot in Collectors)
            bot.RunToGardenBed(bot == lucky ? gardenBeds[answerIndex] : Rand.RandomItem(wrongBeds));
    }

    public bool SomeoneIsStillStunning() => Collectors.Exists(static bot => bot.IsStillStunning());

    public void ReturnToTeacher() => Collectors.ForEach(static bot => bot.ReturnToTeacher());

    /// <summary>Makes the classmates leave the mushrooms to the child, or lets them pick again.</summary>
    public void IgnoreMushrooms(bool ignore) => Collectors.ForEach(bot => bot.IgnoreMushroom = ignore);

    private CollectMode NextMode()
    {
        if (_collectModeOrders.Count == 0)
            _collectModeOrders.AddRange([CollectMode.BothIncorrect, .. Enumerable.Repeat(CollectMode.OneCorrect, RoundsInABag - 1)]);
        return Rand.PopRandom(_collectModeOrders);
    }
}
