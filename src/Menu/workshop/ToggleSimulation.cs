using Engine;

/// <summary>A button for one of the two lists. It shows whether its list is open, and hears only of being opened.</summary>
public sealed class ToggleSimulation : Component
{
    public Node m_noselect = null!, m_select = null!, m_pointObj = null!;

    /// <summary>The player wants this list.</summary>
    public Action? ClickEvent { get; set; }

    public bool m_isSelect { get; private set; }

    protected override void Created() => Get<Button>()!.Clicked += Invoke;

    /// <summary>As if it was tapped.</summary>
    public void Invoke()
    {
        if (!m_isSelect) ClickEvent?.Invoke();
    }

    public void SetIsSelect(bool isSelect) => (m_isSelect, m_select.Shown, m_noselect.Shown) = (isSelect, isSelect, !isSelect);

    public void ShowPoint(bool isShown) => m_pointObj.Shown = isShown;
}
