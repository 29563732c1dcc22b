using Client.Assets.Screens.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client;

/// <summary>The sprite that development builds show where an activity's image is missing.</summary>
public static class Placeholder
{
    private static Sprite? _sprite;

    /// <summary>The placeholder sprite. Before it has loaded, this logs an error and returns null.</summary>
    public static Sprite? Sprite
    {
        get
        {
            if (_sprite == null)
                Log.Error(IsDevBuild ? "Place holder has not been loaded" : "Place holder asset being used in a release build");
            return _sprite;
        }
        set => _sprite = value;
    }

    private static bool IsDevBuild => WrenfoldApp.BuildManifest is { DevBuild: true };

    /// <returns>A transient that ends when the sprite has loaded, or has already ended if this build needs none.</returns>
    public static Transient Initialize(Scope scope)
    {
        if (!IsDevBuild)
            return Transient.DeletedTransient();
        var loading = GetSprite(scope);
        loading.Arrived += static sprite => Sprite = sprite.Value;
        return loading;
    }

    public static Future<Sprite> GetSprite(Scope scope) => Asset.LoadAsync<Sprite>(Common.Placeholder, scope);
}
