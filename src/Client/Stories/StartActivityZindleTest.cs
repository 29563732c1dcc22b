/*
 * Builds the seven dialogues of one story as small graphs of numbered lines, and lists them in the
 * order of play. Say links a line to the following one only if the line has no responses and no
 * GoTo; otherwise the leadsTo numbers and GoTo decide the path. Those numbers are absolute
 * positions counted from 0, so inserting or removing a line means correcting every later target in
 * that dialogue. Response ids are separate from line numbers. The icons come from several
 * enumerations, which Answer accepts as plain Enum values.
 */
using System;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using Client.Dialogue;
using static Client.Assets.World.UI_.EmojiIcons;
using ActivityType = Client.Assets.Screens.Common_.QuestLog.ActivityType;
using Portraits = Client.Assets.Screens.Common_.QuestLog.ActorNames;

namespace Client.Stories;

/// <summary>The first story, in which the player talks to the seven NPCs one after another.</summary>
/// <remarks>Accounts store the GUIDs of the story and its points, which must never change.</remarks>
public sealed class StartActivityZindleTest : StoryThread
{
    public StartActivityZindleTest() : base(new Guid("d30a699b-cab5-457e-b5ce-b80d0c217948"))
    {
        EnumName = StoryThreadNames.StartActivityZindleTest;
        ShortName = "StartActivityZindleTest";
        Name = "ZindleTest";
        // The order follows the spoken hints: Brom asks about Pipa, Pipa about Pebbin, Pebbin
        // about Tunnick, Tunnick about the robot, and Flitch about Corra. Moving an entry would
        // make these lines point to the wrong NPC.
        StoryPoints = [intro, talkingtopipa, TalkingToPebbin, TalkingToTunnick, TalkingToBolto, TalkingToFlitch, TalkingToCorra];
    }

    public DialogueSequence intro { get; } = Talk(ActorNames.Bulldog, "intro", "intro", "f0a4fc43-4a7d-4da6-8600-d4f4578acd4e")
        .Say("Hi [PlayerName].", null, speaker: "Wave", listener: "Wave_1")
        .Say("I'm Brom.", Bulldog.ImBromE, speaker: "Attention", listener: "Cheer1")
        .Say("I'm a <color=red>dog</color>.", Bulldog.ImADog, speaker: "Attention", listener: "Cheer9")
            .Answer(0, SurprisedIcon, leadsTo: 3)
            .Answer(1, LaughingIcon, leadsTo: 3)
        .Say("Are you hungry?", Bulldog.Areyouhungry, listener: "Artclass_Idle_Thinking")
            .Answer(2, LikeIcon, leadsTo: 4)
        .Say("Have some food.", Bulldog.Havesomefood, listener: "Artclass_Yay")
        .Say("Do you like <color=red>bananas</color>?", Bulldog.Doyoulikebananas1, listener: "Artclass_Idle_Thinking")
            .Answer(3, LikeIcon, leadsTo: 6)
        .Say("Yum!", Bulldog.Yum)
        .Say("Have you talked to <color=red>Pipa</color> today?", Bulldog.HaveyoutalkedtoPipatoday, listener: "Artclass_Nay")
        .Say("Bye bye!", Bulldog.ByeByeE, listener: "GenderJump");

    public DialogueSequence talkingtopipa { get; } = Talk(ActorNames.Squirrel, "talkingtopipa", "talking to pipa", "91e0ee22-40e6-45ca-a7a1-7ecf9b8b10c5")
        .Say("How are you today, [PlayerName]?", Squirrel.Howareyoutoday, speaker: "Wave", listener: "Speech_Excited1")
            .Answer(0, LikeIcon, leadsTo: 1, "Good", plays: "Artclass_Select")
            .Answer(1, SadIcon, leadsTo: 2, "Bad", plays: "Artclass_Nay")
            .Answer(4, Pictures.Hungry, leadsTo: 2, "Angry")
            .Answer(5, HeartIcon, leadsTo: 1, "Not bad")
        .Say("Can you find my purple mushroom?", Squirrel.CanYouFindMyPurpleMushroomQ, speaker: "Talk_Excited", listener: "Cheer8")
            .Answer(2, AngryIcon, leadsTo: 2, "I don't work for free", plays: "Artclass_Nay")
            .Answer(3, ActivityType.Mushroom, leadsTo: 3, "Sure, what is it?", plays: "Speech_Excited1")
        .Say("We are all your friends at Wrenfold!", Squirrel.WereAllYourFriendsAtWrenfold, speaker: "Attention", listener: "Spellfighting_Yay")
            .Answer(3, ActivityType.Mushroom, leadsTo: 3, "Sure, what is it?", plays: "Speech_Excited1")
        .Say("Mushrooms, let's get some mushrooms!", Squirrel.MushroomsLetsGetSomeMushrooms, speaker: "Attention", listener: "Dance")
        .Say("Have you talked to <color=red>Pebbin</color>?", Squirrel.HaveyoutalkedtoPebbin)
        .Say("Bye!", Squirrel.ByeE);

    public DialogueSequence TalkingToPebbin { get; } = Talk(ActorNames.Otter, "TalkingToPebbin", "talking to pebbin", "e6de9cae-7d66-4601-acba-86178279c753")
        .Say("Who's there?", Otter.WhosThereQ, listener: "Hello_Main_Response_Listen")
            .Answer(0, HappyIcon, leadsTo: 1, "I am [PlayerName].")
            .Answer(2, LaughingIcon, leadsTo: 3, "Guess !")
        .Say("It's hot and sunny.", Otter.ItsHotAndSunny, listener: "Hello_Main_Response_Sing")
        .Say("Let's play a game together!", Otter.LetsPlayAGameTogetherE, listener: "Artclass_Yay").GoTo(5)
        .Say("Wow!", Otter.Wow)
        .Say("You are [PlayerName]!", null)
            .Answer(3, LikeIcon, leadsTo: 1)
        .Say("Let's fish!", Otter.Letsfish)
            .Answer(4, ActivityType.Fishing, leadsTo: 6)
        .Say("Have you talked with <color=red>Tunnick</color> today?", Otter.HaveyoutalkedtoTunnicktoday)
        .Say("Bye bye!", Otter.ByeByeE);

    public DialogueSequence TalkingToTunnick { get; } = Talk(ActorNames.Mole, "TalkingToTunnick", "talking to Tunnick", "f390e732-f5c6-4cca-86a4-401c2a095b7f")
        .Say("Hi, I'm Tunnick!", Mole.HiImTunnickE)
            .Answer(0, LikeIcon, leadsTo: 1)
        .Say("I'm a mole.", Mole.ImAMole, listener: "Artclass_EaselUnpack")
            .Answer(1, LaughingIcon, leadsTo: 2)
        .Say("My feet are <color=red>dirty</color>!", Mole.MyFeetAreDirtyE, listener: "Idle_Listening1")
            .Answer(2, Pictures.Dirty, leadsTo: 3)
        .Say("What a beautiful day!", Mole.WhatABeautifulDayE, listener: "Spellfighting_Yay")
            .Answer(3, Pictures.Sunny, leadsTo: 4)
        .Say("The monsters are coming!", Mole.Themonstersarecoming, listener: "Artclass_Yay")
        .Say("Have you talked to the <color=red>robot</color> today?", Mole.HaveyoutalkedtotheRobottoday)
        .Say("Bye bye!", Mole.ByeByeE);

    public DialogueSequence TalkingToBolto { get; } = Talk(ActorNames.Robot, "TalkingToBolto", "talking to Bolto", "58cc5584-c7b4-4445-9b5c-faf9459e86b5")
        .Say("Who's there?", Robot.WhosThereQ)
            .Answer(0, HappyIcon, leadsTo: 1, "I'm [PlayerName]")
        .Say("A baby?", Robot.AbabyQ)
            .Answer(1, SurprisedIcon, leadsTo: 2)
        .Say("A bee?", Robot.AbeeQ)
            .Answer(2, SadIcon, leadsTo: 3)
        .Say("A student?", Robot.AstudentQ)
            .Answer(3, LikeIcon, leadsTo: 4)
        .Say("Thank you!", Robot.ThankYou)
        .Say("Will you talk to me?", Robot.WillYouTalkToMeQ)
            .Answer(4, LikeIcon, leadsTo: 6)
        .Say("I haven't got any hair.", Robot.IHaventGotAnyHair)
        .Say("I like to fix things.", Robot.ILikeToFixThingsE)
        .Say("I am a robot.", Robot.ImARobot)
            .Answer(5, SurprisedIcon, leadsTo: 9, hasVoice: false)
        .Say("Tired.", Robot.TiredE)
            .Answer(6, Pictures.ByeBye, leadsTo: 10)
        .Say("Bye bye.", Robot.ByeBye);

    public DialogueSequence TalkingToFlitch { get; } = Talk(ActorNames.Bat, "TalkingToFlitch", "talking to Flitch", "4c6c04b9-2ad8-48f9-9194-28d103da49dc")
        .Say("Hello, I'm Flitch.", Bat.HelloImFlitch)
            .Answer(0, HappyIcon, leadsTo: 1)
            .Answer(1, LaughingIcon, leadsTo: 1)
            .Answer(2, Pictures.Bat, leadsTo: 1)
        .Say("Let's go and play a new game.", Bat.Letsgotoplayanewgame)
        .Say("Look over there.", Bat.LookOverThereE)
        .Say("Help me with the fireworks.", Bat.HiHelpMeWithTheFireworks)
            .Answer(3, HappyIcon, leadsTo: 4)
            .Answer(4, ActivityType.Firework, leadsTo: 4)
        .Say("Have you talked to <color=red>Corra</color> today?", Bat.HaveyoutalkedtoCorratoday)
            .Answer(5, LikeIcon, leadsTo: 5)
            .Answer(6, Portraits.Stork, leadsTo: 5)
        .Say("Bye bye.", Bat.ByeByeE)
            .Answer(7, Pictures.ByeBye, leadsTo: Script.End);

    public DialogueSequence TalkingToCorra { get; } = Talk(ActorNames.Stork, "TalkingToCorra", "talking to Corra", "f03aa34e-90f4-4dab-8e0d-52bee8a85e08")
        .Say("Hello!", Stork.HelloE)
        .Say("I'm Corra.", Stork.ImCorraE)
        .Say("I'm a stork.", Stork.ImAStork)
            .Answer(0, HappyIcon, leadsTo: 3)
            .Answer(1, Pictures.Bird, leadsTo: 3)
            .Answer(2, HeartIcon, leadsTo: 3)
        .Say("Let's paint.", Stork.LetsPaint, listener: "Artclass_Yay")
            .Answer(3, LikeIcon, leadsTo: Script.End);

    /// <summary>
    /// The thread given here has to match EnumName in the constructor. The short name and the name
    /// are passed separately, and they may differ, as in "talkingtopipa" and "talking to pipa".
    /// </summary>
    private static Script Talk(ActorNames owner, string shortName, string name, string id) =>
        new(StoryThreadNames.StartActivityZindleTest, owner, shortName, name, id);
}
