using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.FindIt.Door;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.FindIt;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A door that hides a picture.</summary>
public sealed class Door(Scope scope) : Physical2D(scope)
{
    private const float SwingTime = 0.5f;
    private const float PictureSide = 1;

    private DoorLayout _layout = null!;

    public event Action<Door>? Pressed;

    public Answer Answer { get; private set; } = null!;

    public override object PrefabKey => Templates.Door;

    public void SetAnswer(Answer answer)
    {
        Answer = answer;
        _layout.RevealableSpriteRenderer.ShowFitted(answer.Sprite, PictureSide);
        _layout.RevealableText.Text = answer.Text;
    }

    public Transient Swing(bool open) =>
        Glidex.ScaleTo(_layout.DoorAnchorTransform.SceneObject, new Vector3(open ? -0.14f : 1, 1, 1), SwingTime, Glidex.EaseType.easeOutCubic);

    /// <summary>Opens, and says what is inside.</summary>
    public IEnumerator Reveal()
    {
        yield return Swing(open: true);
        yield return Scope.Say(Answer.Audio);
        yield return 0.3f;
    }

    public Transient GrowSpriteInside(float sizeMultiple, float time)
    {
        var picture = _layout.RevealableSpriteSceneObject;
        picture.BringToFront();
        return Glidex.ScaleTo(picture, picture.Transform.LocalScale * sizeMultiple, time, Glidex.EaseType.easeOutBack);
    }

    public override void OnMouseDown() => Pressed?.Invoke(this);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DoorLayout(SceneObject);
        ListenForCollisions = true;
    }
}
