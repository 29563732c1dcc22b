using GameEngine;

/// <summary>Passes the picture of the camera beside it through a material.</summary>
public sealed class ImageEffectBehaviour : ScriptComponent
{
    public Material? Mat { get; set; }

    protected override void FilterPicture(RenderTexture source, RenderTexture? target) => Gpu.Copy(source, target, Mat);
}
