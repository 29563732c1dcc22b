namespace Gallery;

/// <summary>The first picture, before any content.</summary>
public sealed class Bootstrap : GalleryScene
{
    public override void Build() => FirstPicture.Build();
}
