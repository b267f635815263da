/// <summary>A screen that a tab or a button of the menu opens. What has none yet stays locked or hidden.</summary>
public interface IMenuScreen
{
    /// <summary>The bar below it; none when the screen takes the place of all the menu.</summary>
    UIBookMarkPanel? uiBookMarkPanel { get; set; }
}
