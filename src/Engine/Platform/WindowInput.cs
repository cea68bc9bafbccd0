using System.Numerics;
using SDL;
using static SDL.SDL_EventType;

namespace K7.Engine.Platform;

/// <summary>
/// Puts the system's events for pointer and keyboard into the input's queue. They wait in order until a frame fetches them,
/// so no click is too short to be seen.
/// </summary>
internal sealed class WindowInput(InputState input)
{
    /// <param name="density">Pixels for one unit of the window.</param>
    public void Take(in SDL_Event e, float density)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                input.MovePointer(new Vector2(e.motion.x, e.motion.y) * density);
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.MovePointer(new Vector2(e.button.x, e.button.y) * density);
                if (e.button.down)
                    input.PressPointer();
                else
                    input.ReleasePointer();
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                input.TurnWheel(e.wheel.y);
                break;
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP when KeyMap.Find(e.key.key) is not Key.None and var key:
                if (e.key.repeat)
                    input.RepeatKey(key);
                else if (e.key.down)
                    input.PressKey(key);
                else
                    input.ReleaseKey(key);
                break;
            case SDL_EVENT_TEXT_INPUT:
                input.Compose("");
                input.Type(e.text.GetText());
                break;
            case SDL_EVENT_TEXT_EDITING:
                input.Compose(e.edit.GetText() ?? "");
                break;
        }
    }
}
