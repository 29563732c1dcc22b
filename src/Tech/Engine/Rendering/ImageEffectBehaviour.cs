using GameEngine;

/// <summary>A camera component that post-processes the camera's image with a material.</summary>
public sealed class ImageEffectBehaviour : ScriptComponent
{
    public Material? Mat { get; set; }

    protected override void FilterPicture(RenderTexture source, RenderTexture? target) => Gpu.Copy(source, target, Mat);
}
