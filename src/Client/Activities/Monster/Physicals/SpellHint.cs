using System.Numerics;
using Client.Activities.Monster.Inputs;
using Client.Layouts.Activities.Monster.Physicals.SpellHint;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Monster.Physicals;

/// <summary>The picture or label on an answer, which faces the camera. The child grabs an answer by its hint.</summary>
public sealed class SpellHint(MonsterActivity activity) : Physical(activity)
{
    /// <summary>The picture is drawn after the transparent parts of the spell, so that they never cover it.</summary>
    private const int PictureRenderQueue = 3004;

    private SpellHintLayout _layout = null!;
    private bool _shrinking;

    public Answer? Owner { get; private set; }

    /// <summary>The letters of a phonic, which are shown on the canvas over the hint; null for other answers.</summary>
    public PhonicsItem? PhonicsText { get; private set; }

    public string Text
    {
        get => _layout.Text.Text;
        set => _layout.Text.Text = value;
    }

    /// <summary>The centre of the bubble, to which the answer attaches its effects.</summary>
    public Transform HintContainerTransform => _layout.ParentTransform;

    public override object PrefabKey => activity.ActivityVariant.SpellHint;

    public void Initialize(Answer answer, string text)
    {
        Text = text;
        _layout.Image.Enabled = false;
        AttachTo(answer);
    }

    public void Initialize(Answer answer, Texture texture)
    {
        var material = new Material(ShaderManager.Get(Assets.Shaders.ParticleAlphaNoDepth)) { Queue = PictureRenderQueue, MainTexture = texture };
        _layout.Image.SharedMaterial = material;
        Deleted += _ => material.Destroy();
        Text = "";
        AttachTo(answer);
    }

    public void CreatePhonicsText(string text, Physical swipePanel)
    {
        var letters = SetDependant(PhonicsItem.Spawn(activity, text));
        PhonicsText = letters;
        letters.SetParent(swipePanel, worldPositionStays: false);
        letters.LocalScale = Vector3.One;
        PlacePhonicsText();
        letters.NewService().Tick += PlacePhonicsText;
    }

    /// <param name="crossfadeDuration">The duration of the crossfade, as a fraction of the current state's length.</param>
    public void PlayAnimation(Animation animation, float crossfadeDuration)
    {
        if (!_shrinking && !IsDeleted)
            AnimationUtility.Play(_layout.Animator, animation, crossfadeDuration: crossfadeDuration);
    }

    public void ShrinkAndDelete()
    {
        if (IsDeleted || _shrinking)
            return;

        _shrinking = true;
        PhonicsText?.Delete();
        DependsOn(this.ScaleTo(Vector3.Zero, MonsterActivitySettings.AnswerExplodeHintDuration, Glidex.EaseType.easeInOutCubic));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpellHintLayout(SceneObject);
        SetActive(false);
    }

    private void AttachTo(Answer answer)
    {
        Owner = answer;
        SetParent(answer, worldPositionStays: false);
        LocalScale = Vector3.One;
        LocalPosition = Vector3.Zero;
        SetActive(true);
        FaceCamera();
        NewService().Tick += FaceCamera;
        DependsOn(activity.ActivityCamera!);
    }

    private void FaceCamera() => Rotation = activity.ActivityCamera!.Rotation;

    private void PlacePhonicsText() => PhonicsText!.LocalPosition = GameCanvas.WorldToCanvas(_layout.Text.Transform.Position).ToVector3();
}
