/*
 * Keeps the authored cameras in the order of App.UI, since a look-up casts the layer to an index,
 * and can switch off those outside the back layer.
 */
namespace K7.Game;

/// <summary>Holds the camera of each layer.</summary>
public sealed class AppCameraManager : MonoSingleton<AppCameraManager>
{
    [Authored] private Camera[] m_cameras = [];

    public static Camera? GetCamera(App.UI ui) => Instance?.m_cameras[(int)ui];

    public void SetBackOnlyActive()
    {
        var back = AppUIManager.GetLayer(App.UI.Back);
        foreach (var camera in m_cameras)
            if (camera.Object.Layer != back)
                camera.Object.SetActive(false);
    }
}
