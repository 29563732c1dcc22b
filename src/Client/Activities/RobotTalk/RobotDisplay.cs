using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using GameEngine;
using Tech.Engine;
using Faces = Client.Animations.Activities.RobotTalk.UI.RobotFace.RobotFaceAnimations;

namespace Client.Activities.RobotTalk;

/// <summary>The robot's screen, which shows a face or a picture.</summary>
public sealed class RobotDisplay(Scope scope)
{
    /// <summary>The cross-fade of the animations, as a fraction of the current state's length.</summary>
    public const float CrossfadeDuration = 0.2f;

    private Animator _animator = null!;
    private UiImage _faceImage = null!;
    private SceneObject _pictureCard = null!;
    private SceneObject _roboFace = null!;

    /// <summary>The robot's reactions to an answer, by the accuracy of its speech recognition. Neutral and MAX are not used at present.</summary>
    public enum Reaction
    {
        Silent = 0,
        Bad = 1,
        Neutral = 2,
        Good = 3,
        Great = 4,
        MAX = 5,
    }

    /// <summary>The scope of the robot. Not used at present.</summary>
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

    /// <summary>Shows an animated face.</summary>
    /// <returns>The length of the face's clip in seconds.</returns>
    public float PlayFaceAnimation(Animation face)
    {
        AnimationUtility.Play(_animator, face, crossfadeDuration: CrossfadeDuration);
        return AnimationUtility.GetAnimationLengthSeconds(_animator, face.Name);
    }

    /// <summary>Shows the face for a reaction.</summary>
    /// <returns>The length of the face's clip in seconds.</returns>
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
