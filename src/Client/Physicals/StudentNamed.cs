using Client.Areas;
using Client.GameData.Common;
using Client.Stories;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A named classmate or teacher, whose outfit is applied automatically. One master can create clones of different students.</summary>
public sealed class StudentNamed(Scope scope, ActorNames actorName) : StudentBot(scope, actorName)
{
    private Animation? _customDialogueAnimation;
    private Animation? _customEndDialogueAnimation;

    public AreaNames Area => Data.Area;

    public override float InteractRange => 1;

    /// <summary>Sets the identity of the next clone.</summary>
    /// <param name="data">The appearance; null for the default appearance of that actor.</param>
    public void ChangeTo(ActorNames actorName, Sprite? actorIcon, StudentData? data)
    {
        ActorName = actorName;
        ActorDialogueIcon = actorIcon;
        Data = data ?? ActorOutfit.Instance.Get(actorName);
    }

    public void ChangeTo(ActorNames actorName, StudentData? data) => ChangeTo(actorName, ActorDialogueIcon, data);

    /// <summary>Not used at present.</summary>
    public void SetCustomDialogueAnimations(Animation? dialogue, Animation? endDialogue)
    {
        _customDialogueAnimation = dialogue;
        _customEndDialogueAnimation = endDialogue;
    }

    public override Animation? GetDialogueTalkAnimation() => _customDialogueAnimation ?? base.GetDialogueTalkAnimation();

    public override Animation? GetDialogueEndAnimation() => _customEndDialogueAnimation ?? base.GetDialogueEndAnimation();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Data.FillEmptySlots();
        (Data.Load(Scope) ?? DeletedTransient()).Deleted += _ =>
        {
            if (!IsDeleted && !Scope.IsDeleted)
                ApplyOutfits();
        };
    }
}
