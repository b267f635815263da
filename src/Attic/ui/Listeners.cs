/*
 * Turns the engine's pointer and selection callbacks into delegates, so that other code can react
 * to a node without a component of its own. Callers fetch a listener through Get and hook on
 * handlers; a callback without handlers does nothing. ButtonTouchHandler needs none and switches a
 * node itself.
 */
using Engine;

namespace brosk
{
    /// <summary>Tells others what the pointer does to its node.</summary>
    public sealed class UIEventListener : Component, IClick, IPress
    {
        public event Action<Node>? OnClick, OnPressDown, OnPressUp;

        /// <summary>The one of a node.</summary>
        public static UIEventListener Get(Node node) => node.GetOrAdd<UIEventListener>();

        /// <summary>
        /// Implemented explicitly, because the event already takes the name OnClick in this class.
        /// </summary>
        void IClick.OnClick(in PointerEvent e) => OnClick?.Invoke(Node);
        void IPress.OnPress(in PointerEvent e) => OnPressDown?.Invoke(Node);
        void IPress.OnRelease(in PointerEvent e) => OnPressUp?.Invoke(Node);
    }
}

/// <summary>The same with all that can happen, and where.</summary>
public sealed class EventListener : Component, IClick, IPress, IHover, IDrag, ISelect
{
    /// <summary>
    /// Plain fields, not events: += joins the handlers already there, while = from any caller drops
    /// them all.
    /// </summary>
    public Action<Node, PointerEvent>? onClick, onUp, onDown, onEnter, onExit, onDrag, onDragBegin, onDragEnd;
    public Action<Node>? onSelect, onUpdateSelect;

    public static EventListener Get(Node node) => node.GetOrAdd<EventListener>();

    void IClick.OnClick(in PointerEvent e) => onClick?.Invoke(Node, e);
    void IPress.OnPress(in PointerEvent e) => onDown?.Invoke(Node, e);
    void IPress.OnRelease(in PointerEvent e) => onUp?.Invoke(Node, e);
    void IHover.OnEnter(in PointerEvent e) => onEnter?.Invoke(Node, e);
    void IHover.OnExit(in PointerEvent e) => onExit?.Invoke(Node, e);
    void IDrag.OnDragBegin(in PointerEvent e) => onDragBegin?.Invoke(Node, e);
    void IDrag.OnDrag(in PointerEvent e) => onDrag?.Invoke(Node, e);
    void IDrag.OnDragEnd(in PointerEvent e) => onDragEnd?.Invoke(Node, e);
    void ISelect.OnSelect() => onSelect?.Invoke(Node);
    void ISelect.OnStillSelected() => onUpdateSelect?.Invoke(Node);
}

/// <summary>Shows something as long as its node is pressed.</summary>
public sealed class ButtonTouchHandler : Component, IPress
{
    /// <summary>
    /// Must be set before the first press, as neither handler checks it for null.
    /// </summary>
    public Node go = null!;

    void IPress.OnPress(in PointerEvent e) => go.Shown = true;
    void IPress.OnRelease(in PointerEvent e) => go.Shown = false;
}
