/*
 * Defines thirteen one-line dialogues and gathers them into a single story thread. Each property
 * starts a Script through Talk, adds its line, attaches the words to teach and closes with icon
 * responses; the implicit conversion of Script then yields the DialogueSequence. The order in such
 * a chain matters, because Teach and EndWith work on the last line added and would fail before the
 * first Say. The property initializers run before the constructor body, which can therefore list
 * finished dialogues.
 */
using System;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using Client.Dialogue;
using static Client.Assets.World.UI_.EmojiIcons;

namespace Client.Stories;

/// <summary>The stock dialogues of the NPCs, for when no story needs them.</summary>
/// <remarks>
/// The program does not save which of them have been played. A dialogue keeps its name when it moves to another NPC, as <see cref="Brom2"/>,
/// <see cref="Brom3"/> and <see cref="Brom4"/> have done.
/// </remarks>
public sealed class DefaultThreads : StoryThread
{
    public DefaultThreads() : base(new Guid("1e5c5de5-a298-48d1-9df6-847645935663"))
    {
        // This must be the same value that Talk hands to each dialogue, so that the thread and its
        // points name the same story.
        EnumName = StoryThreadNames.DefaultThreads;
        ShortName = "DefaultThreads";
        Name = "DefaultThreads";
        IsDefaultActorThread = true;
        // A dialogue that is missing from this list is built but does not belong to the thread.
        // Six NPCs own two dialogues each, and the earlier one of each pair stands first; the
        // bulldog owns Brom alone.
        StoryPoints = [Pipa, Brom, Brom2, Brom3, Brom4, Pebbin, Tunnick, Corra2, Pipa2, Bolto, Tunnick2, Flitch2, Pebbin2];
    }

    public DialogueSequence Pipa { get; } = Talk(ActorNames.Squirrel, "Pipa", "Pipa", "d140a7d8-3137-41b4-9d17-4e9f97824927")
        .Say("Let's play!", Squirrel.LetsPlay)
        .Teach("play", Narrator.Play, Pictures.Play)
        .EndWith(LaughingIcon, HeartIcon);

    public DialogueSequence Brom { get; } = Talk(ActorNames.Bulldog, "Brom", "Brom", "f53be1f5-bdfe-430d-82dd-ead3c72913b2")
        .Say("Hello there!", Bulldog.Hellothere)
        .Teach("Hello", Narrator.Hello, Pictures.Hello)
        .EndWith(HeartIcon);

    public DialogueSequence Brom2 { get; } = Talk(ActorNames.Stork, "Brom2", "Corra", "cad4149a-ee89-4ab7-843e-387464210f5c")
        .Say("My sister is very funny.", Stork.MySisterIsVeryFunnyE)
        .Teach("sister", Narrator.Sister, Pictures.Sister)
        .Teach("funny", Narrator.Funny, Pictures.Funny)
        .EndWith(HappyIcon, SurprisedIcon);

    public DialogueSequence Brom3 { get; } = Talk(ActorNames.Robot, "Brom3", "Bolto", "3a0544e9-5db6-4aa3-ba25-f7c63e1a38a2")
        .Say("Hello!", Robot.Hello)
        .Teach("Hello", Narrator.Hello, Pictures.Hello)
        .EndWith(LikeIcon, HappyIcon);

    public DialogueSequence Brom4 { get; } = Talk(ActorNames.Bat, "Brom4", "Flitch", "76574210-0120-45ca-8d86-c6a20b39b265")
        .Say("Hello there!", Bat.Hellothere)
        .Teach("Hello", Narrator.Hello, Pictures.Hello)
        .EndWith(HeartIcon, LikeIcon);

    public DialogueSequence Pebbin { get; } = Talk(ActorNames.Otter, "Pebbin", "Pebbin", "0697aa07-f7c9-478d-81ce-af0cdb8b6e2d")
        .Say("The sun is hot.", Otter.TheSunIsHot)
        .Teach("sun", Narrator.Sun, Pictures.Sun)
        .Teach("hot", Narrator.Hot, Pictures.Hot)
        .EndWith(HeartIcon, LikeIcon);

    public DialogueSequence Tunnick { get; } = Talk(ActorNames.Mole, "Tunnick", "Tunnick", "1f1c1d1f-9d39-42cc-a835-1166ba097ec6")
        .Say("It's a beautiful hot day.", Mole.ItsABeautifulDayTodayE)
        .Teach("hot", Narrator.Hot, Pictures.Hot)
        .EndWith(HappyIcon, SurprisedIcon);

    /// <summary>
    /// The name ends in "_2" because Brom2 already uses "Corra" for the same NPC.
    /// </summary>
    public DialogueSequence Corra2 { get; } = Talk(ActorNames.Stork, "Corra2", "Corra_2", "60dc0c06-eb28-41b8-b02c-b65a13fd8409")
        .Say("Pebbin can play the piano.", Stork.PebbinCanPlayThePianoE)
        .Teach("piano", Narrator.Piano, Pictures.Piano)
        .Teach("Pebbin", Narrator.Pebbin, Pictures.Pebbin)
        .EndWith(HappyIcon, LaughingIcon);

    public DialogueSequence Pipa2 { get; } = Talk(ActorNames.Squirrel, "Pipa2", "Pipa_2", "d3e58b43-c7c8-433f-9d96-a457fabd67ef")
        .Say("I can play guitar.", Squirrel.ICanPlayGuitarE)
        .Teach("guitar", Narrator.Guitar, Pictures.Guitar)
        .EndWith(SurprisedIcon);

    /// <summary>
    /// This is the robot's second dialogue although its property has no number; Brom3 is the first
    /// and holds the name "Bolto".
    /// </summary>
    public DialogueSequence Bolto { get; } = Talk(ActorNames.Robot, "Bolto", "Bolto_2", "16cc133e-698c-40dc-a8d9-cdd4a003c104")
        .Say("I need to clean up.", Robot.INeedToCleanUpE)
        .Teach("clean", Narrator.Clean, Pictures.Clean)
        .EndWith(LikeIcon);

    public DialogueSequence Tunnick2 { get; } = Talk(ActorNames.Mole, "Tunnick2", "Tunnick_2", "0c577b55-48ab-45ae-aa09-1aedc58c343d")
        .Say("Vegetables like water.", Mole.VegetablesLikeWaterE)
        .Teach("water", Narrator.Water, Pictures.Water)
        .EndWith(HappyIcon, LikeIcon);

    public DialogueSequence Flitch2 { get; } = Talk(ActorNames.Bat, "Flitch2", "Flitch_2", "5980e06a-a6de-4dc3-a9fc-efab78889173")
        .Say("I can fly.", Bat.ICanFlyE)
        .Teach("fly", Narrator.Fly, Pictures.Fly)
        .EndWith(HappyIcon, HeartIcon);

    public DialogueSequence Pebbin2 { get; } = Talk(ActorNames.Otter, "Pebbin2", "Pebbin_2", "b1e80e11-2ff0-4eca-865b-6786386d3302")
        .Say("I like swimming.", Otter.ILikeSwimmingE)
        .Teach("swimming", Narrator.Swimming, Pictures.Swimming)
        .EndWith(LikeIcon, HappyIcon);

    /// <summary>
    /// Fills in the thread for all dialogues above. The id must be a well-formed GUID, or the Guid
    /// constructor throws while the thread is being created, and it must differ from the ids of the
    /// other dialogues.
    /// </summary>
    private static Script Talk(ActorNames owner, string shortName, string name, string id) =>
        new(StoryThreadNames.DefaultThreads, owner, shortName, name, id);
}
