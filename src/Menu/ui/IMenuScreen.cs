/// <summary>A screen that a tab or a button of the menu opens. What has none yet stays locked or hidden.</summary>
public interface IMenuScreen
{
    /// <summary>The bar below it; none when the screen takes the place of all the menu.</summary>
    UIBookMarkPanel? uiBookMarkPanel { get; set; }
}

/// <summary>A screen that can open with the weapons of one type.</summary>
public interface IWeaponList
{
    int initType { set; }
}
