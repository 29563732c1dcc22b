using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;
using Client.Activities.RobotTalk.Tutorials;
using Client.Areas;
using Client.Areas.Generated;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Enums;
using Client.FMOD.Generated.BankEvents;
using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using Client.Learning;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.API.Models.Shared;
using Faces = Client.Animations.Activities.RobotTalk.UI.RobotFace.RobotFaceAnimations;

namespace Client.Activities.RobotTalk;

/// <summary>The robot's screen, which makes faces or shows a picture.</summary>
public sealed class RobotDisplay(Scope scope)
{
    public const float CrossfadeDuration = 0.2f;

    private Animator _animator = null!;
    private UiImage _faceImage = null!;
    private SceneObject _pictureCard = null!;
    private SceneObject _roboFace = null!;

    public enum Reaction
    {
        Silent = 0,
        Bad = 1,
        Neutral = 2,
        Good = 3,
        Great = 4,
        MAX = 5,
    }

    /// <summary>The scope of the robot.</summary>
    public Scope Scope { get; } = scope;

    public static Reaction GetReaction(float accuracy) => accuracy switch
    {
        >= RobotTalkActivitySettings.GreatAccuracyThreshold => Reaction.Great,
        >= RobotTalkActivitySettings.GoodAccuracyThreshold => Reaction.Good,
        _ => Reaction.Bad,
    };

    /// <summary>Called by the robot when its world canvas exists.</summary>
    public void PostInstantiate(RobotWorldCanvasLayout layout)
    {
        _animator = layout.RobotWorldCanvasSceneObject.Get<Animator>()!;
        _faceImage = layout.FaceImage;
        _pictureCard = layout.RobotWorldCanvasSceneObject.Require("PictureCard");
        _roboFace = layout.RobotFace;
    }

    /// <returns>The length of the face's clip in seconds.</returns>
    public float PlayFaceAnimation(Animation face)
    {
        AnimationUtility.Play(_animator, face, crossfadeDuration: CrossfadeDuration);
        return AnimationUtility.GetAnimationLengthSeconds(_animator, face.Name);
    }

    /// <inheritdoc cref="PlayFaceAnimation"/>
    public float Reacts(Reaction reaction) => PlayFaceAnimation(reaction switch
    {
        Reaction.Bad => Faces.BadFace,
        Reaction.Good => Faces.GoodFace,
        Reaction.Great => Faces.GreatFace,
        _ => Faces.SilentFace,
    });

    /// <summary>Shows a picture in place of the face, or with null the face again.</summary>
    public void SetSprite(Sprite? picture)
    {
        _pictureCard.Active = picture != null;
        _faceImage.SceneObject.Active = picture != null;
        _faceImage.OverrideSprite = picture;
        _roboFace.Active = picture == null;
    }
}
