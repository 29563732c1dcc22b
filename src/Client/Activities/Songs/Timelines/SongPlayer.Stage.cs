using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Timelines;

// Takes over the camera, the music room's curtain and the active scene for the song, and restores them afterwards.
public partial class SongPlayer
{
    private static readonly CameraBlend BlendToSongCamera = new(BlendStyle.EaseInOut, Seconds: 3);

    private VirtualCamera? _songsVirtualCamera;
    private Vector3 _pausedGameCameraPosition;
    private Quaternion _pausedGameCameraRotation;
    private float _pausedGameCameraFOV;

    /// <summary>Hides the room's curtains, and makes the song's scene the active one, so that its sky is shown.</summary>
    private void OpenStage()
    {
        MusicRoom.ShowStaticCurtains(false);
        Scenes.Active = SongScene;
    }

    private void SetUpCameraForSong()
    {
        _songsVirtualCamera = FindInSongScene<VirtualCamera>();
        if (FindInSongScene<Camera>() is { } camera)
            ReplaceCamera(camera);
        if (_songsVirtualCamera == null)
            SongsLogger.Log("Failed to find Camera in scene!", level: SongsLogger.LoggingLevel.Error);
        else
            GameCamera.CameraStack?.Push(_songsVirtualCamera, BlendToSongCamera);
    }

    private T? FindInSongScene<T>() where T : Component => SongScene.Roots.SelectMany(static root => root.GetBelow<T>()).FirstOrDefault();

    // The game camera renders the song, so the scene's camera is replaced by a virtual camera with the same field of view.
    private void ReplaceCamera(Camera camera)
    {
        SongsLogger.Log("Found Camera at path: " + camera.SceneObject.GetHierarchyPath());
        if (_songsVirtualCamera == null)
        {
            _songsVirtualCamera = camera.SceneObject.Add<VirtualCamera>();
            _songsVirtualCamera.Lens.FieldOfView = camera.FieldOfView;
        }

        camera.Get<Animator>()?.Destroy();
        camera.Destroy();
    }

    private void CacheGameCamera()
    {
        // The song has its own camera only one frame after it has begun, and a pause may come earlier.
        var camera = _songsVirtualCamera ?? GameCamera.Cinecamera?.VirtualCamera;
        if (!camera.Exists())
            return;
        _pausedGameCameraPosition = camera.Transform.Position;
        _pausedGameCameraRotation = camera.Transform.Rotation;
        _pausedGameCameraFOV = camera.Lens.FieldOfView;
    }

    private void HoldCamera()
    {
        if (!_songsVirtualCamera.Exists())
            return;
        _songsVirtualCamera.Transform.Position = _pausedGameCameraPosition;
        _songsVirtualCamera.Transform.Rotation = _pausedGameCameraRotation;
        _songsVirtualCamera.Lens.FieldOfView = _pausedGameCameraFOV;
    }

    private void RestoreStage()
    {
        if (_songsVirtualCamera != null)
            GameCamera.CameraStack?.Pop(_songsVirtualCamera);
        MusicRoom.ShowStaticCurtains(true);

        // If the song's scene were unloaded while it is active, the scene loaded last would become active. That is usually an area's, whose sky
        // would then be shown in all other areas.
        if (_previousActiveScene.IsLoaded)
            Scenes.Active = _previousActiveScene;
    }
}
