using System;
using System.Collections.Generic;
using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.FMOD;
using MusicParameters = Client.FMOD.Generated.BankEvents.FMODBanks.HelloSong_Bank.bgm_HelloSong.Parameters;
using Portraits = Client.Assets.Screens.Common_.QuestLog.ActorNames;
using Shots = Client.Animations.Activities.Songs.Hello.Camera.HelloCameraController.HelloCameraControllerAnimations;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>The fixed keys and tables of the Hello show.</summary>
public static class HelloShowConst
{
    public const string EventKeyVocalsEnd = "vocals_end";
    public const string EventKeyVerseEnd = "verse_end";
    public const string EventKeyWindowKid1 = "windowkid_1";
    public const string EventKeyWindowKid2 = "windowkid_2";
    public const string EventKeyWindowKid3 = "windowkid_3";
    public const string EventKeyWindowKidsAsk = "windowkids_ask";
    public const string EventKeyMainKidAnswers = "mainkid_answers";
    public const string EventKeyBandEnd = "band_end";
    public const string EventKeyCurtainClose = "curtain_close";
    public const string EventKeyOutroEnd = "outro_end";

    /// <summary>The camera shots for the interludes.</summary>
    public static readonly List<Animation> BandCams = [Shots.HelloBand1, Shots.HelloBand2, Shots.HelloBand3];

    /// <summary>The type of the pictures on the board, and the enumeration of their keys, by parameter name.</summary>
    public static readonly IReadOnlyDictionary<string, (Type AssetType, Type Keys)> BoardAssets = new Dictionary<string, (Type, Type)>
    {
        [nameof(ParameterType.Name)] = (typeof(Sprite), typeof(Portraits)),
        [nameof(ParameterType.Age)] = (typeof(Texture), typeof(Pictures)),
        [nameof(ParameterType.Emotion)] = (typeof(Texture), typeof(Pictures)),
        [nameof(ParameterType.Action)] = (typeof(Texture), typeof(Pictures)),
        [nameof(ParameterType.Action2)] = (typeof(Texture), typeof(Pictures)),
        [nameof(ParameterType.Description)] = (typeof(Texture), typeof(Pictures)),
    };

    /// <summary>The parameters of the music that choose the sung words, by parameter name.</summary>
    public static readonly IReadOnlyDictionary<string, FMODEventParameter> MusicParametersByName = new Dictionary<string, FMODEventParameter>
    {
        [nameof(ParameterType.Name)] = MusicParameters.Name,
        [nameof(ParameterType.Age)] = MusicParameters.Age,
        [nameof(ParameterType.Emotion)] = MusicParameters.Emotion,
        [nameof(ParameterType.Action)] = MusicParameters.Action,
        [nameof(ParameterType.Action2)] = MusicParameters.Action2,
        [nameof(ParameterType.Description)] = MusicParameters.Description,
    };

    /// <summary>The topics that the main kid can be asked about.</summary>
    public enum ParameterType
    {
        Age = 0,
        Name = 1,
        Emotion = 2,

        /// <summary>An instruction, such as "Sit down!".</summary>
        Action = 3,

        /// <summary>An activity of the kid, such as "eating".</summary>
        Action2 = 4,

        Description = 5,
    }

    /// <summary>A half of the stage, as the audience sees it.</summary>
    public enum BuildingSide
    {
        /// <summary>The left half.</summary>
        A = 0,

        /// <summary>The right half.</summary>
        B = 1,
    }
}
