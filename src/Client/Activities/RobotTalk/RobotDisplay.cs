using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using GameEngine;
using Faces = Client.Animations.Activities.RobotTalk.UI.RobotFace.RobotFaceAnimations;

namespace Client.Activities.RobotTalk;

/// <summary>The robot's screen: it makes faces, or shows a picture.</summary>
public sealed class RobotDisplay(RobotWorldCanvasLayout layout)
{
    private readonly Animator _animator = layout.RobotWorldCanvasSceneObject.Get<Animator>()!;

    public enum Reaction
    {
        Silent,
        Bad,
        Neutral,
        Good,
        Great,
    }

    public static Reaction GetReaction(float accuracy) => accuracy switch
    {
        >= RobotTalkActivitySettings.GreatAccuracyThreshold => Reaction.Great,
        >= RobotTalkActivitySettings.GoodAccuracyThreshold => Reaction.Good,
        _ => Reaction.Bad,
    };

    /// <returns>How many seconds the face takes.</returns>
    public float PlayFaceAnimation(Animation face)
    {
        layout.FaceImage.Enabled = false;
        AnimationUtility.Play(_animator, face);
        return AnimationUtility.GetAnimationLengthSeconds(_animator, face.Name);
    }

    public float Reacts(Reaction reaction) => PlayFaceAnimation(reaction switch
    {
        Reaction.Bad => Faces.BadFace,
        Reaction.Good => Faces.GoodFace,
        Reaction.Great => Faces.GreatFace,
        _ => Faces.SilentFace,
    });

    public void Listen() => PlayFaceAnimation(Faces.ListeningFace);

    /// <param name="picture">None brings back the everyday face.</param>
    public void SetSprite(Sprite? picture)
    {
        PlayFaceAnimation(picture == null ? Faces.NormalFace : Faces.RobotTextBox);
        layout.FaceImage.OverrideSprite = picture;
        layout.FaceImage.Enabled = picture != null;
    }
}
